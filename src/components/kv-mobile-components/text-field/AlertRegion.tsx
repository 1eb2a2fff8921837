import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

/** On a phone, screen readers announce changes in an existing live region, but not a new region. */
export const AlertRegion = ({ children }: PropsWithChildren) => (
  <View aria-live="assertive" collapsable={false}>
    {children}
  </View>
);
