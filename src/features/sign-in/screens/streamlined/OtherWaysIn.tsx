import { Link } from '@/design-system';
import type { LoginMode } from '../../state/StreamlinedLoginContext';

interface OtherWaysInProps {
  /** How the code was sent. */
  isBySms: boolean;
  isSmsOffered: boolean;
  onChoose: (mode: LoginMode) => void;
}

/** For whoever would rather not wait for the code. */
export const OtherWaysIn = ({ isBySms, isSmsOffered, onChoose }: OtherWaysInProps) => (
  <>
    <Link
      size="small"
      onPress={() => onChoose('use-password')}
      attributes={{ testID: 'enter-password-instead-link', accessibilityHint: 'Go back to password screen' }}
    >
      Enter Password Instead
    </Link>
    {(isBySms || isSmsOffered) && (
      <Link
        size="small"
        onPress={() => onChoose(isBySms ? 'use-one-time-passcode' : 'use-one-time-sms')}
        attributes={{
          testID: isBySms ? 'email-me-instead-link' : 'text-me-instead-link',
          accessibilityHint: 'Go back to one-time password screen',
        }}
      >
        {isBySms ? 'Email Me Instead' : 'Text Me Instead'}
      </Link>
    )}
  </>
);
