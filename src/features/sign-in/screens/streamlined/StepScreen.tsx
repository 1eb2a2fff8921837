import type { ComponentProps, ReactNode } from 'react';
import { KeyboardAwareScreenWrapper } from '../../components/KeyboardAwareScreenWrapper';
import { StepTitle } from '../../components/StepTitle';
import { StreamlinedHeader } from '../../components/StreamlinedHeader';

interface StepScreenProps extends ComponentProps<typeof StreamlinedHeader> {
  title: string;
  children: ReactNode;
}

/** What the steps have in common. */
export const StepScreen = ({ title, children, ...header }: StepScreenProps) => (
  <KeyboardAwareScreenWrapper>
    <StreamlinedHeader {...header} />
    <StepTitle>{title}</StepTitle>
    {children}
  </KeyboardAwareScreenWrapper>
);
