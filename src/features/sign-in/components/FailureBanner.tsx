import { Notification } from '@/design-system';

interface FailureBannerProps {
  title?: string;
  /** Without one, all is well. */
  text?: string | false;
  onClose?: () => void;
}

/** Says what has failed, aloud too for those who can't see it. */
export const FailureBanner = ({ title, text, onClose }: FailureBannerProps) =>
  text ? (
    <Notification
      type="error"
      title={title}
      text={text}
      onClose={onClose}
      attributes={{ 'aria-live': 'assertive' }}
    />
  ) : null;
