import type { ComponentProps } from 'react';
import { StreamlinedHeader } from '@/features/sign-in/components/StreamlinedHeader';

export const StandaloneRewardsHeader = (
  props: Pick<ComponentProps<typeof StreamlinedHeader>, 'navigation' | 'onGoBack'>,
) => <StreamlinedHeader {...props} logo="rewards-full" style={{ marginBottom: 16 }} />;
