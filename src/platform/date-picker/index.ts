import type { DatePickerPlatform } from './types';

export const pickDateTime: DatePickerPlatform['pickDateTime'] = async ({
  mode,
  value = new Date(),
  minimumDate,
  maximumDate,
  is24Hour,
  textColor,
  accentColor,
  testID,
  signal,
}) => {
  // The library looks up its native module on loading, so it is loaded only when a dialog opens.
  const { DateTimePickerAndroid } = await import('@react-native-community/datetimepicker');
  if (signal?.aborted) return undefined;
  const dismiss = () => void DateTimePickerAndroid.dismiss(mode);
  signal?.addEventListener('abort', dismiss);
  try {
    return await new Promise<Date | undefined>((resolve, reject) =>
      DateTimePickerAndroid.open({
        mode,
        value,
        minimumDate,
        maximumDate,
        is24Hour,
        testID,
        display: mode === 'date' ? 'calendar' : 'spinner',
        positiveButton: { textColor: accentColor },
        negativeButton: { textColor },
        onValueChange: (_event, picked) => resolve(picked),
        onDismiss: () => resolve(undefined),
        onError: reject,
      }),
    );
  } finally {
    signal?.removeEventListener('abort', dismiss);
  }
};
