import { StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Subtitle } from '@/components/kv-mobile-components/typography';

/** The vehicle that the lines below are for. */
export const CartProductSection = ({ sectionName }: { sectionName: string }) => (
  <Subtitle size={2} bold role="heading" numberOfLines={1} style={styles.title}>
    {sectionName}
  </Subtitle>
);

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 12, backgroundColor: colors.white },
});
