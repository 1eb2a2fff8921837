/*
 * Shows the captcha in both sizes, each with a button that asks for a token through the ref and a
 * line with the outcome.
 */
import { useRef, useState } from 'react';
import { Button, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { buildEnvironment } from '@/platform/environment';
import { CaptchaModal } from './CaptchaModal';
import type { CaptchaHandle } from './useCaptchaPage';

function Example({ size }: { size: 'invisible' | 'normal' }) {
  const captcha = useRef<CaptchaHandle>(null);
  const [outcome, setOutcome] = useState('');
  const openCaptcha = async () => {
    setOutcome('Waiting…');
    try {
      const result = await captcha.current?.getToken();
      // A request can end in three ways: a result with a token, undefined if it was closed, or an
      // error, which the catch block displays.
      setOutcome(result ? `Token ${result.token}` : 'Closed');
    } catch (error) {
      setOutcome(`Failed: ${String(error)}`);
    }
  };
  return (
    <SafeAreaProvider style={{ gap: 8 }}>
      <Button title={`Ask for a token (${size})`} onPress={() => void openCaptcha()} />
      <Text>{outcome}</Text>
      <CaptchaModal ref={captcha} size={size} baseUrl={buildEnvironment.kvUrl} />
    </SafeAreaProvider>
  );
}

export default { invisible: <Example size="invisible" />, 'visible box': <Example size="normal" /> };
