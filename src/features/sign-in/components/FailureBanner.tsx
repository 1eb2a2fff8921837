import { type ReactNode, useEffect } from 'react';
import { Notification } from '@/design-system';
import { announce } from '@/platform/screen-reader';
import { useScrollToTop } from './KeyboardAwareScreenWrapper';

interface FailureProps {
  title?: string;
  /** What is read out when the banner comes, or its text changes. */
  text: string;
  /** Takes the place of the text where there is a link in it. */
  children?: ReactNode;
  onClose?: () => void;
}

function Failure({ text, children = text, ...others }: FailureProps) {
  useEffect(() => announce(text), [text]);
  useScrollToTop(text);
  // Taken as one, nobody could reach the link.
  const attributes = { role: 'group', accessible: false } as const;
  return <Notification {...others} type="error" text={children} attributes={attributes} />;
}

/** Says what has failed, aloud too for those who can't see it. Without a text, all is well. */
export const FailureBanner = ({ text, ...others }: Omit<FailureProps, 'text'> & { text?: string | false }) =>
  text ? <Failure {...others} text={text} /> : null;
