import type { ReactNode } from 'react';
import { Text } from '@/design-system/text/Text';

export const TooltipTitle = ({ children }: { children?: ReactNode }) => (
  <Text fontFamily="headline" size="112" weight="bold" style={{ lineHeight: 24 }}>
    {children}
  </Text>
);
