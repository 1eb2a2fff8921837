import { type ReactNode, useEffect } from 'react';
import { Notification } from '@/design-system';
import { announce } from '@/platform/screen-reader';
import { useScrollToTop } from './KeyboardAwareScreenWrapper';

interface FailureProps {
  title?: string;
  /** Screen readers announce it when the banner appears or the text changes. */
  text: string;
  /** Shown instead of `text` when the message contains a link. */
  children?: ReactNode;
  onClose?: () => void;
}

function Failure({ text, children = text, ...others }: FailureProps) {
  useEffect(() => announce(text), [text]);
  useScrollToTop(text);
  // As a single accessible element, the banner would hide its link from screen readers.
  const attributes = { role: 'group', accessible: false } as const;
  return <Notification {...others} type="error" text={children} attributes={attributes} />;
}

/** Shows an error and announces it to screen readers. Renders nothing without a text. */
export const FailureBanner = ({ text, ...others }: Omit<FailureProps, 'text'> & { text?: string | false }) =>
  text ? <Failure {...others} text={text} /> : null;
