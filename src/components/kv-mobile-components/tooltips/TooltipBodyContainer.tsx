import type { ReactNode } from 'react';
import { View } from '@/design-system/view/View';

export const TooltipBodyContainer = ({ children }: { children?: ReactNode }) => (
  <View direction="row">{children}</View>
);
