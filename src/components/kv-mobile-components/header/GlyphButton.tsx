import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import { colors } from '../colors/colors';
import { KVIconList } from '../icons/KVIconList';
import SharedIcon from '../icons/SharedIcon';

export interface GlyphButtonProps {
  icon: KVIconList;
  /** The size of the whole button. */
  size?: number;
  onPress?: () => void;
  /** Draws a smaller glyph on a gray disc. */
  alternativeColors?: boolean;
}

/** An icon button for the header. */
export const GlyphButton = ({
  icon,
  size = 44,
  alternativeColors = false,
  ...attributes
}: GlyphButtonProps & TouchableOpacityProps) => (
  <TouchableOpacity activeOpacity={0.5} {...attributes}>
    <View style={[styles.square, { width: size, height: size }]}>
      {alternativeColors ? (
        <View style={styles.disc}>
          <SharedIcon icon={icon} size={16} color={colors.gray5} />
        </View>
      ) : (
        <SharedIcon icon={icon} size={20} color={colors.orange2} />
      )}
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  square: { alignItems: 'center', justifyContent: 'center' },
  disc: { padding: 10, borderRadius: 18, backgroundColor: colors.gray1 },
});

const CUSTOM_BUTTON = 'custom-button-container';

export const CustomButton = (props: GlyphButtonProps) => (
  <GlyphButton
    {...props}
    testID={CUSTOM_BUTTON}
    aria-label={CUSTOM_BUTTON}
    accessibilityHint={CUSTOM_BUTTON}
  />
);

export const SearchButton = (props: Omit<GlyphButtonProps, 'icon'>) => (
  <GlyphButton
    {...props}
    icon={KVIconList.searchIos}
    testID="search-button-container"
    accessibilityRole="button"
    aria-label="search"
  />
);
