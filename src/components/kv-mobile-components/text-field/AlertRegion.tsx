import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

/** A phone speaks what changes in a region that was there before, not a region that is new. */
export const AlertRegion = ({ children }: PropsWithChildren) => (
  <View aria-live="assertive" collapsable={false}>
    {children}
  </View>
);
