/*
 * Frames the content of a sign-in step with a header and a bold title, inside a wrapper that is
 * aware of the keyboard.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Text } from '@/design-system';
import { KeyboardAwareScreenWrapper } from '../../components/KeyboardAwareScreenWrapper';
import { StreamlinedHeader } from '../../components/StreamlinedHeader';

export const StepTitle = ({ children }: { children: string }) => (
  <Text size="137" weight="bold" lineHeight={1.25} attributes={{ role: 'heading' }}>
    {children}
  </Text>
);

/**
 * Props other than `title` and `children` go to the header unchanged, so a step sets them here
 * directly.
 */
interface StepScreenProps extends ComponentProps<typeof StreamlinedHeader> {
  title: string;
  children: ReactNode;
}

/** The layout that all steps share. */
export const StepScreen = ({ title, children, ...header }: StepScreenProps) => (
  <KeyboardAwareScreenWrapper>
    <StreamlinedHeader {...header} />
    <StepTitle>{title}</StepTitle>
    {children}
  </KeyboardAwareScreenWrapper>
);
