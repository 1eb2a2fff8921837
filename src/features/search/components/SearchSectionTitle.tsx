/*
 * Renders a section title as a heading that fills the free width of its row.
 */
import { StyleSheet } from 'react-native';
import { Title } from '@/components/kv-mobile-components/typography';

export const SearchSectionTitle = ({ title }: { title: string }) => (
  <Title role="heading" style={styles.title}>
    {title}
  </Title>
);

const styles = StyleSheet.create({ title: { flex: 1 } });
