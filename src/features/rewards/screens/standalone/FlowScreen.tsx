import type { ReactNode } from 'react';
import { Text } from '@/design-system';
import { KeyboardAwareScreenWrapper } from '@/features/sign-in/components/KeyboardAwareScreenWrapper';
import { StandaloneRewardsHeader } from './StandaloneRewardsHeader';

interface FlowScreenProps {
  navigation: { goBack: () => void };
  title: string;
  children: ReactNode;
}

/** What the screens of the flow have in common. */
export const FlowScreen = ({ navigation, title, children }: FlowScreenProps) => (
  <KeyboardAwareScreenWrapper bottomOffset={150}>
    <StandaloneRewardsHeader navigation={navigation} />
    <Text size="112" weight="bold" attributes={{ role: 'heading' }}>
      {title}
    </Text>
    {children}
  </KeyboardAwareScreenWrapper>
);
