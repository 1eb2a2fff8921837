import { useEffect } from 'react';
import type { ReactNode } from 'react';
import { Notification } from '@/design-system';
import { useScrollToTop } from '@/features/sign-in/components/KeyboardAwareScreenWrapper';
import { announce } from '@/platform/screen-reader';

interface ErrorBannerProps {
  title?: string;
  /** What is read out when the banner comes, or its text changes. */
  text: string;
  /** Takes the place of the text where there is a link in it. */
  children?: ReactNode;
  onClose: () => void;
}

export function ErrorBanner({ title, text, children = text, onClose }: ErrorBannerProps) {
  useEffect(() => announce(text), [text]);
  useScrollToTop(text);
  return (
    <Notification
      type="error"
      title={title}
      text={children}
      onClose={onClose}
      attributes={{ role: 'group', accessible: false }}
    />
  );
}
