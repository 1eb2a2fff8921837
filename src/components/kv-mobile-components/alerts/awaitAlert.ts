import { showAlert } from '@/platform/alert';

interface AwaitedButton<Value> {
  text: string;
  resolveValue?: Value;
}

/** A system alert that can be awaited: it resolves with the value of the pressed button. */
export const awaitAlert = <Value = undefined>(
  title: string,
  message = '',
  buttons: AwaitedButton<Value>[] = [{ text: 'OK' }],
) =>
  new Promise<Value | undefined>((resolve) => {
    showAlert(
      title,
      message,
      buttons.map(({ text, resolveValue }) => ({ text, onPress: () => resolve(resolveValue) })),
    );
  });
