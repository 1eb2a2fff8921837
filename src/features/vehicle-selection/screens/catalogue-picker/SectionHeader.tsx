import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Title } from '@/components/kv-mobile-components/typography';

export const SectionHeader = ({ title }: { title: string }) => (
  <View style={styles.strip}>
    {/* Without the heading role, which isn't allowed inside a menu. */}
    <Title>{title}</Title>
  </View>
);

const styles = StyleSheet.create({
  strip: {
    paddingTop: 16,
    paddingBottom: 8,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.gray8,
    backgroundColor: colors.white,
  },
});
