import type { ReactNode } from 'react';
import { Text, View } from '@/design-system';

/** The title of a rewards tooltip, with what closes it at the end of the row. */
export const TooltipHeading = ({ title, children }: { title: string; children: ReactNode }) => (
  <View direction="row" style={{ justifyContent: 'space-between', marginBottom: 8 }}>
    <Text
      fontFamily="headline"
      size="112"
      weight="heavy"
      textCase="uppercase"
      style={{ maxWidth: '75%', flexShrink: 1 }}
    >
      {title}
    </Text>
    {children}
  </View>
);
