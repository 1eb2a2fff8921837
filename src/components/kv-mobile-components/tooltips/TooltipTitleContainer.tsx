import type { ReactNode } from 'react';
import { View } from '@/design-system/view/View';

export const TooltipTitleContainer = ({ children }: { children?: ReactNode }) => (
  <View direction="row" gap={2} style={{ marginBottom: 8 }}>
    {children}
  </View>
);
