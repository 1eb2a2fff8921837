import { Text } from '@/design-system';

export const StepTitle = ({ children }: { children: string }) => (
  <Text size="137" weight="bold" lineHeight={1.25} attributes={{ role: 'heading' }}>
    {children}
  </Text>
);
