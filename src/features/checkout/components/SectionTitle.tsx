import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Title } from '@/components/kv-mobile-components/typography';

/** What a part of the payment page is about. */
export const SectionTitle = (props: ComponentProps<typeof Title>) => (
  <Title role="heading" {...props} style={styles.title} />
);

const styles = StyleSheet.create({ title: { fontSize: 18, lineHeight: 24, fontWeight: '600' } });
