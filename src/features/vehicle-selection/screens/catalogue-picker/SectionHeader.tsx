import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Title } from '@/components/kv-mobile-components/typography';

export const SectionHeader = ({ title }: { title: string }) => (
  <View style={styles.strip}>
    {/* No heading: a menu may hold none. */}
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
