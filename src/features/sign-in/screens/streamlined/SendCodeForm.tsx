import { useNavigation } from '@react-navigation/native';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { LOADING_TAGS, PRIVACY_POLICY_URL, TERMS_AND_CONDITIONS_URL } from '@/core/constants';
import { useIsLoading } from '@/core/store/hooks';
import { Button, Link, Text } from '@/design-system';

interface SendCodeFormProps {
  isBySms: boolean;
  onSend: () => void;
}

export function SendCodeForm({ isBySms, onSend }: SendCodeFormProps) {
  const navigation = useNavigation();
  return (
    <>
      <Button
        size="large"
        loading={useIsLoading(LOADING_TAGS.SENDING_OTP_CODE)}
        onPress={onSend}
        attributes={{ testID: 'cta-send-code-button' }}
      >
        Send Code
      </Button>
      {isBySms && (
        <Text size="075">
          By requesting a code, you agree to our{' '}
          <Link onPress={() => openInAppBrowser({ url: TERMS_AND_CONDITIONS_URL, navigation })}>
            Terms & Conditions
          </Link>
          ,{' '}
          <Link onPress={() => openInAppBrowser({ url: PRIVACY_POLICY_URL, navigation })}>
            Privacy Policy
          </Link>
          . Message and data rates may apply.{' '}
        </Text>
      )}
    </>
  );
}
