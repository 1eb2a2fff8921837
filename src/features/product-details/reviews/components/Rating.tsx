import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { ICON_FONT } from '@/components/kv-mobile-components/icons/iconFont';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import { createLooks } from '@/design-system/theme/looks';

interface RatingProps {
  /** Of `totalCount`; parts of a star show. */
  rated?: number;
  totalCount?: number;
  ratingColor?: string;
  ratingBackgroundColor?: string;
  size?: number;
  testID?: string;
}

const getLook = createLooks<TextStyle, { color: string; size: number }>(({ color, size }) => ({
  color,
  fontFamily: ICON_FONT,
  fontSize: size,
  lineHeight: size,
}));

/** Stars to look at: each row is one text, since a shelf has many of them. Silent, as a text beside them tells the number. */
export function Rating({
  rated = 0,
  totalCount = 5,
  ratingColor = colors.orange2,
  ratingBackgroundColor = colors.gray3,
  size = 16,
  testID,
}: RatingProps) {
  const stars = String.fromCharCode(KVIconList.starFilled).repeat(totalCount);
  return (
    <View aria-hidden testID={testID}>
      <Text allowFontScaling={false} style={getLook({ color: ratingBackgroundColor, size })}>
        {stars}
      </Text>
      <View style={[styles.filled, { width: `${(rated / totalCount) * 100}%` }]}>
        <Text
          allowFontScaling={false}
          // Wide enough to stay on one line, whose end is cut off. Cut as a text, it would end in dots in a browser.
          style={[getLook({ color: ratingColor, size }), { width: (totalCount + 1) * size }]}
        >
          {stars}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  filled: { position: 'absolute', top: 0, bottom: 0, left: 0, overflow: 'hidden' },
});
