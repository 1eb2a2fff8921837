/*
 * Lets the user choose a day in the system's dialog and reports it as text. Opening the `Picker`
 * mounts `DateDialog`, which requests a date from the platform as soon as it is mounted. The
 * answer first closes the picker, which unmounts the dialog, and then reaches the caller. Callers
 * deal in "YYYY-MM-DD" strings, and `Date` objects are used only for the dialog and its limits.
 */
import { useEffect, useEffectEvent } from 'react';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { pickDateTime } from '@/platform/date-picker';
import { colors } from '../colors/colors';
import { formatAsPrettyDate, formatDate, parseDate } from './dates';
import { Picker, type PickerProps } from './Picker';

interface DialogProps {
  label?: string;
  value: string;
  minDate?: Date;
  maxDate?: Date;
  /**
   * Gets no date if the dialog fails or ends without a choice.
   */
  onAnswer: (date?: Date) => void;
}

/** Shows the system's date dialog while it is mounted. */
function DateDialog({ label, value, minDate, maxDate, onAnswer }: DialogProps) {
  // As an effect event, it reads the current props without being a dependency of the effect, so a
  // new `minDate` object doesn't open a second dialog. A value that can't be parsed, such as
  // "soon", starts at the current time.
  const openPicker = useEffectEvent((signal: AbortSignal) => {
    const date = parseDate(value);
    return pickDateTime({
      mode: 'date',
      value: Number.isNaN(date.getTime()) ? new Date() : date,
      minimumDate: minDate,
      maximumDate: maxDate,
      label,
      textColor: colors.black,
      accentColor: colors.orange2,
      testID: 'date-time-picker',
      signal,
    });
  });
  const answer = useEffectEvent(onAnswer);

  useEffect(() => {
    const closing = new AbortController();
    const finish = (date?: Date) => {
      // An answer that arrives after unmounting is dropped, so it can't close or change a picker
      // that has moved on.
      if (!closing.signal.aborted) answer(date);
    };
    // A failure is reported and then treated like a cancellation. Without `finish()`, the picker
    // would stay open with no dialog to close it.
    openPicker(closing.signal).then(finish, (error: unknown) => {
      notifyAboutError(error);
      finish();
    });
    return () => closing.abort();
  }, []);
  return null;
}

type DatePickerProps = Pick<
  PickerProps,
  | 'activeStyle'
  | 'errorMessage'
  | 'helperTextStyle'
  | 'label'
  | 'ref'
  | 'shouldOnlyShowPicker'
  | 'style'
  | 'valueNumberOfLines'
  | 'valueStyle'
> & {
  /** A date such as "2024-03-07", or empty. */
  value?: string;
  /**
   * Gets the raw `value`, and isn't called while that is empty.
   */
  formatDisplayDate?: (date: string) => string;
  minDate?: Date;
  maxDate?: Date;
  onDone?: (date: string) => void;
  onChange?: () => void;
};

export const DatePicker = ({
  value = '',
  formatDisplayDate = formatAsPrettyDate,
  minDate,
  maxDate,
  onDone,
  onChange,
  ...picker
}: DatePickerProps) => (
  <Picker
    {...picker}
    value={value ? formatDisplayDate(value) : 'Choose date'}
    index={value ? 0 : -1}
    render={({ togglePicker }) => (
      <DateDialog
        label={picker.label}
        value={value}
        minDate={minDate}
        maxDate={maxDate}
        onAnswer={(date) => {
          // Closes in either case, but without a date the value stays as it was.
          togglePicker(false);
          if (!date) return;
          onChange?.();
          onDone?.(formatDate(date));
        }}
      />
    )}
  />
);
