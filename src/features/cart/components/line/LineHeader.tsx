import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Body } from '@/components/kv-mobile-components/typography';
import { getImageUrl } from '@/features/catalogue/api/productUrls';

interface LineHeaderProps {
  /** Buttons refer to the name by this id, see `describeBy`. */
  nameId?: string;
  name: string;
  imageUrl: string;
  onPress: () => void;
  /** Shown below the name. */
  children: ReactNode;
}

/**
 * The picture and name of a part. A press anywhere opens the product page. Keyboards and screen readers use the name
 * for that.
 */
export const LineHeader = ({ nameId, name, imageUrl, onPress, children }: LineHeaderProps) => (
  <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.row}>
    <View aria-hidden>
      <KVImage source={{ uri: getImageUrl(imageUrl) }} resizeMode="contain" style={styles.image} />
    </View>
    <View style={styles.texts}>
      <Pressable
        id={nameId}
        role="link"
        aria-label={name}
        accessibilityHint="double tap to navigate to product detail page"
        onPress={onPress}
      >
        <Body bold numberOfLines={2}>
          {name}
        </Body>
      </Pressable>
      {children}
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  image: { width: 80, height: 80 },
  texts: { flex: 1, gap: 6 },
});
