import { StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Subtitle } from '@/components/kv-mobile-components/typography';

/** The vehicle that the lines below are for. Its engine comes last, and may be all that tells two trucks apart. */
export const CartProductSection = ({ sectionName }: { sectionName: string }) => (
  <Subtitle size={2} bold role="heading" numberOfLines={2} style={styles.title}>
    {sectionName}
  </Subtitle>
);

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 12, backgroundColor: colors.white },
});
