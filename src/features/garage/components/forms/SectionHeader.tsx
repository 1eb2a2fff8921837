/*
 * Shows a section's title as a heading, with a smaller label below it unless that is missing or
 * empty.
 */
import { View } from 'react-native';
import { Body, Title } from '@/components/kv-mobile-components/typography';

export const SectionHeader = ({ title, label }: { title: string; label?: string }) => (
  <View style={{ gap: 8 }}>
    <Title size={4} role="heading">
      {title}
    </Title>
    {!!label && <Body size={1}>{label}</Body>}
  </View>
);
