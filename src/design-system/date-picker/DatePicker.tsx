/*
 * Provides a date field and a time field that need no state in the caller. Both wrap the
 * controlled `DateTimePicker` and supply its open flag, its value and the flags of the surrounding
 * form control. A press sets `open`, the picker's `onClose` clears it, and a picked date goes
 * through `useControlledValue` to the caller.
 */
import { useState } from 'react';
import { useControlledValue } from '../controlled-value/useControlledValue';
import { useFieldFlags } from '../form-control/useFormControl';
import { DateTimePicker, type DateTimePickerProps } from './DateTimePicker';

interface DateTimeFieldProps extends Omit<
  DateTimePickerProps,
  'mode' | 'onClose' | 'onOpen' | 'onValueChange' | 'open'
> {
  defaultValue?: Date | null;
  onValueChange?: (picked: Date) => void;
}

/** Opens and closes its dialog itself, and keeps its value unless it is controlled. */
function DateTimeField({
  value: ownValue,
  defaultValue,
  onValueChange,
  disabled,
  hasError,
  ...field
}: DateTimeFieldProps & Pick<DateTimePickerProps, 'mode'>) {
  const { errorAttributes, ...flags } = useFieldFlags({ disabled, hasError });
  const [open, setOpen] = useState(false);
  // Undefined stands for an empty field, so the wrapper filters it out and the caller only gets
  // dates. An undefined `ownValue` also means uncontrolled: the field then shows the date it keeps
  // itself.
  const [value, setValue] = useControlledValue<Date | undefined>(
    { defaultValue, value: ownValue, onValueChange: (picked) => picked && onValueChange?.(picked) },
    undefined,
  );
  return (
    <DateTimePicker
      {...field}
      {...flags}
      pressableAttributes={{ ...errorAttributes, ...field.pressableAttributes }}
      open={open}
      onOpen={() => setOpen(true)}
      onClose={() => setOpen(false)}
      value={value}
      onValueChange={setValue}
    />
  );
}

export const DatePicker = (props: DateTimeFieldProps) => <DateTimeField {...props} mode="date" />;

export const TimePicker = (props: DateTimeFieldProps) => <DateTimeField {...props} mode="time" />;
