/*
 * Renders strings as a bulleted list. The bullets are hidden from screen readers, which get the
 * list roles instead. Keys are positions, so the same string may occur twice.
 */
import { StyleSheet, View } from 'react-native';
import { Body } from '@/components/kv-mobile-components/typography';

export const KVUnorderedList = ({ items }: { items: readonly string[] }) => (
  <View role="list">
    {items.map((item, index) => (
      <View key={index} role="listitem" style={styles.row}>
        <Body aria-hidden style={styles.bullet}>
          •
        </Body>
        <Body style={styles.text}>{item}</Body>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  bullet: { marginHorizontal: 8 },
  text: { flex: 1 },
});
