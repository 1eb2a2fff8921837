/*
 * Draws a field that shows a date or time as text, and runs the platform's dialog while it is
 * open. Control goes in a loop through the caller: a press calls `onOpen`, the caller sets `open`,
 * an effect calls `pickDateTime`, and the result comes back through `onValueChange` and `onClose`.
 * A caller that ignores `onClose` leaves the field marked as open. Clearing `open` aborts the
 * dialog's signal, and a late result is dropped.
 */
import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import type { StyleProp, TextProps, TextStyle } from 'react-native';
import { pickDateTime } from '@/platform/date-picker';
import { Icon } from '../icon/Icon';
import { CalendarFilled, Clock } from '../icons/icons';
import { type ControlSize, controlStyles, getAltLabelStyle } from '../input-wrapper/controlStyles';
import { InputWrapper, type InputWrapperProps } from '../input-wrapper/InputWrapper';
import { ValueArea } from '../input-wrapper/ValueArea';
import { useStyles } from '../theme/styles';
import { useTheme } from '../theme/ThemeProvider';
import { getValueText, type PickerMode } from './getValueText';

interface PickerAttributes {
  locale?: string;
  is24Hour?: boolean;
  minimumDate?: Date;
  maximumDate?: Date;
  testID?: string;
  accessibilityLabel?: string;
  onConfirm?: (picked: Date) => void;
  /**
   * Called after `onClose` when the dialog ends without a date, which includes a failure.
   */
  onCancel?: () => void;
  /** Called with the picked date, if any. */
  onHide?: (picked?: Date) => void;
}

export interface DateTimePickerProps extends Omit<
  InputWrapperProps,
  'children' | 'endElement' | 'hasValue' | 'isFocused' | 'startElement'
> {
  mode: PickerMode;
  open?: boolean;
  value?: Date;
  onValueChange: (picked: Date) => void;
  /** Called when the field is pressed. The dialog shows only while `open` is set. */
  onOpen?: () => void;
  /**
   * Called when the dialog ends by itself, with or without a date, but not when the caller clears
   * `open`.
   */
  onClose: () => void;
  size?: ControlSize;
  pressableAttributes?: ComponentProps<typeof ValueArea>['attributes'];
  textStyle?: StyleProp<TextStyle>;
  textAttributes?: TextProps;
  pickerAttributes?: PickerAttributes;
}

/** A controlled field for a date or a time. The caller keeps the value and `open`. */
export function DateTimePicker({
  mode,
  open = false,
  value,
  onValueChange,
  onOpen,
  onClose,
  disabled = false,
  size = 'large',
  attributes,
  labelStyle,
  pressableAttributes,
  textStyle,
  textAttributes,
  pickerAttributes = {},
  ...wrapperProps
}: DateTimePickerProps) {
  const sizes = useStyles(controlStyles);
  const { theme, colorMode } = useTheme();
  // These stay in `wrapperProps` too, as the wrapper gets them along with the parts below.
  const { label, required, variant } = wrapperProps;
  // Disabling an open field ends its dialog as well, because the effect below depends on this
  // flag.
  const isOpen = open && !disabled;
  const isAlt = variant === 'alt' && size === 'large';

  // An effect event reads the latest props without being a dependency, so a new value or theme
  // doesn't restart an open dialog. Entries after the spread win over picker attributes of the
  // same name.
  const openDialog = useEffectEvent((signal: AbortSignal) =>
    pickDateTime({
      ...pickerAttributes,
      mode: mode === 'date' ? 'date' : 'time',
      value,
      label: pickerAttributes.accessibilityLabel ?? label,
      isDarkModeEnabled: colorMode === 'dark',
      textColor: theme['color-primary'],
      accentColor: theme['color-accent'],
      signal,
    }),
  );
  // Calls the callbacks of the latest render, as the dialog may outlast the one that opened it.
  // With a date the order is confirm, value, close, hide; without one it is close, cancel, hide.
  const handleResult = useEffectEvent((picked?: Date) => {
    if (picked) {
      pickerAttributes.onConfirm?.(picked);
      onValueChange(picked);
    }
    onClose();
    if (!picked) pickerAttributes.onCancel?.();
    pickerAttributes.onHide?.(picked);
  });

  useEffect(() => {
    if (!isOpen) return undefined;
    // Each opening has its own controller. The cleanup aborts it when `isOpen` falls or the field
    // unmounts, and `finish` then ignores what the promise still delivers.
    const closing = new AbortController();
    const finish = (picked?: Date) => {
      if (!closing.signal.aborted) handleResult(picked);
    };
    // A failed dialog is logged and then treated as dismissed, so that the caller can still clear
    // `open`. As the second argument of `then`, this handler doesn't catch errors thrown by
    // `finish`, which would run the callbacks twice.
    openDialog(closing.signal).then(finish, (error: unknown) => {
      console.error(error);
      finish();
    });
    return () => closing.abort();
  }, [isOpen]);

  return (
    <InputWrapper
      {...wrapperProps}
      size={size}
      disabled={disabled}
      isFocused={isOpen}
      hasValue={!!value}
      endElement={
        // Presses go through the icon to the field.
        <Icon
          svg={mode === 'date' ? CalendarFilled : Clock}
          size={mode === 'date' ? 6 : 5}
          style={{ pointerEvents: 'none' }}
        />
      }
      attributes={{ testID: 'qz-date-time-picker', ...attributes }}
      labelStyle={[labelStyle, getAltLabelStyle(variant, size, isOpen || !!value)]}
    >
      {({ style }) => (
        <ValueArea
          label={label}
          text={getValueText(mode, value, pickerAttributes)}
          isOpen={open}
          disabled={disabled}
          required={required}
          popup="dialog"
          onPress={() => onOpen?.()}
          style={[sizes[`--size-${size}`], isAlt && sizes['--large-alt'], style]}
          attributes={pressableAttributes}
          textStyle={textStyle}
          textAttributes={textAttributes}
        />
      )}
    </InputWrapper>
  );
}
