import { Link } from '@/design-system';
import type { LoginMode } from '../../state/StreamlinedLoginContext';

interface OtherSignInOptionsProps {
  /** Whether the code was sent by text message. */
  isBySms: boolean;
  isSmsOffered: boolean;
  onChoose: (mode: LoginMode) => void;
}

/** Links for a customer who doesn't want to wait for the code. */
export const OtherSignInOptions = ({ isBySms, isSmsOffered, onChoose }: OtherSignInOptionsProps) => (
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
