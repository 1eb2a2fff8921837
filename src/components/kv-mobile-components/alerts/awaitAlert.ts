import { showAlert } from '@/platform/alert';
import type { AlertButton } from '@/platform/alert/types';

interface AwaitedButton<Value> extends Pick<AlertButton, 'text' | 'style'> {
  resolveValue?: Value;
}

/** Shows a system alert and resolves with the value of the pressed button. */
export const awaitAlert = <Value = undefined>(
  title: string,
  message = '',
  buttons: AwaitedButton<Value>[] = [{ text: 'OK' }],
) =>
  new Promise<Value | undefined>((resolve) => {
    showAlert(
      title,
      message,
      buttons.map(({ resolveValue, ...button }) => ({ ...button, onPress: () => resolve(resolveValue) })),
    );
  });
