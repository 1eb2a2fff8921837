/**
 * Turns a date into the text of a field, in local time and by the rules of the locale; no date
 * gives an empty text.
 */
export type PickerMode = 'date' | 'time';

interface Format {
  locale?: string;
  is24Hour?: boolean;
}

export function getValueText(mode: PickerMode, value: Date | undefined, { locale, is24Hour }: Format = {}) {
  if (!value) return '';
  switch (mode) {
    case 'date':
      return value.toLocaleDateString(locale, { day: '2-digit', month: '2-digit', year: 'numeric' });
    case 'time':
      // For 18:05, "en-US" gives "06:05 PM", or "18:05" with `is24Hour`.
      return value.toLocaleTimeString(locale, {
        hour: '2-digit',
        minute: '2-digit',
        // `hour12: false` would write midnight as 24:00.
        hourCycle: is24Hour ? 'h23' : 'h12',
      });
    default:
      throw new Error(`[DateTimePicker] Unsupported mode: ${String(mode)}`);
  }
}
