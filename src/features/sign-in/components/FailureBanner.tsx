import { Notification } from '@/design-system';
import { useScrollToTop } from './KeyboardAwareScreenWrapper';

interface FailureProps {
  title?: string;
  text: string;
  onClose?: () => void;
}

function Failure(failure: FailureProps) {
  useScrollToTop(failure.text);
  return <Notification {...failure} type="error" attributes={{ 'aria-live': 'assertive' }} />;
}

/** Says what has failed, aloud too for those who can't see it. Without a text, all is well. */
export const FailureBanner = ({ text, ...others }: Omit<FailureProps, 'text'> & { text?: string | false }) =>
  text ? <Failure {...others} text={text} /> : null;
