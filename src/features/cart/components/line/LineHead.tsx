import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Body } from '@/components/kv-mobile-components/typography';
import { getImageUrl } from '@/features/catalogue/api/productAddresses';

interface LineHeadProps {
  /** By which buttons name the part. */
  nameId?: string;
  name: string;
  imageUrl: string;
  onPress: () => void;
  /** What is said of the part below its name. */
  children: ReactNode;
}

/** What part a line is about. A press anywhere opens its page; for keyboards and screen readers the name does. */
export const LineHead = ({ nameId, name, imageUrl, onPress, children }: LineHeadProps) => (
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
