import type { ComponentProps, ReactNode } from 'react';
import { Text } from '@/design-system';
import { KeyboardAwareScreenWrapper } from '@/features/sign-in/components/KeyboardAwareScreenWrapper';
import { StreamlinedHeader } from '@/features/sign-in/components/StreamlinedHeader';

export const StandaloneRewardsHeader = (
  props: Pick<ComponentProps<typeof StreamlinedHeader>, 'navigation' | 'onGoBack'>,
) => <StreamlinedHeader {...props} logo="rewards-full" style={{ marginBottom: 16 }} />;

interface FlowScreenProps {
  navigation: { goBack: () => void };
  title: string;
  children: ReactNode;
}

/** The layout that the screens of this flow share. */
export const FlowScreen = ({ navigation, title, children }: FlowScreenProps) => (
  <KeyboardAwareScreenWrapper bottomOffset={150}>
    <StandaloneRewardsHeader navigation={navigation} />
    <Text size="112" weight="bold" attributes={{ role: 'heading' }}>
      {title}
    </Text>
    {children}
  </KeyboardAwareScreenWrapper>
);
