/*
 * Combines a pressable field, which shows the text of the chosen option, with a picker that lists
 * the options. Both the value and the open state are held here, and each can be controlled by the
 * parent or left to the component. A press on the field sets `open`, the picker follows it, and a
 * choice comes back through `onSelected`. The form control's flags and the select's own are
 * combined before use.
 */
import type { ComponentProps } from 'react';
import { useControlledValue } from '../controlled-value/useControlledValue';
import { useFieldFlags } from '../form-control/useFormControl';
import { Icon } from '../icon/Icon';
import { ChevronDown, ChevronUp } from '../icons/icons';
import { controlStyles, type SizeAlias, toControlSize } from '../input-wrapper/controlStyles';
import { InputWrapper, type InputWrapperProps } from '../input-wrapper/InputWrapper';
import { ValueArea } from '../input-wrapper/ValueArea';
import { useStyles } from '../theme/styles';
import { Picker } from './Picker';
import type { PickerProps, SelectOption, SelectValue } from './PickerProps';

/**
 * The omitted props are worked out by the select itself, except `size`, which is declared again
 * with another type.
 */
interface SelectProps extends Omit<
  InputWrapperProps,
  'children' | 'endElement' | 'hasValue' | 'isFocused' | 'size' | 'startElement'
> {
  options: SelectOption[];
  value?: SelectValue;
  defaultValue?: SelectValue | null;
  onValueChange?: (value: SelectValue) => void;
  open?: boolean;
  defaultOpen?: boolean | null;
  /** Only notifications: one opening may call this more than once. */
  onOpen?: () => void;
  onClose?: () => void;
  size?: SizeAlias;
  icon?: ComponentProps<typeof Icon>['svg'];
  /**
   * These go to the pressable field, `pickerAttributes` to the picker, and `attributes` to the
   * wrapper around both.
   */
  pressableAttributes?: ComponentProps<typeof ValueArea>['attributes'];
  pickerAttributes?: PickerProps['attributes'];
}

export function Select({
  options,
  value: ownValue,
  defaultValue,
  onValueChange,
  open: ownOpen,
  defaultOpen,
  onOpen,
  onClose,
  disabled: ownDisabled,
  hasError: ownError,
  size: sizeName,
  icon,
  attributes,
  pressableAttributes,
  pickerAttributes,
  ...wrapperProps
}: SelectProps) {
  const sizes = useStyles(controlStyles);
  const {
    disabled = false,
    hasError,
    errorAttributes,
  } = useFieldFlags({ disabled: ownDisabled, hasError: ownError });
  const size = toControlSize(sizeName);

  const [value, setValue] = useControlledValue<SelectValue | undefined>(
    {
      defaultValue,
      value: ownValue,
      // `undefined` stands for no choice and isn't reported. The check is not for a falsy value,
      // because 0 and "" are valid choices.
      onValueChange: (next) => next !== undefined && onValueChange?.(next),
    },
    undefined,
  );
  // One callback serves both directions: a change to true calls `onOpen`, a change to false calls
  // `onClose`.
  const [open, setOpen] = useControlledValue(
    { defaultValue: defaultOpen, value: ownOpen, onValueChange: (next) => (next ? onOpen : onClose)?.() },
    false,
  );
  // Called by a press on the field and also when the native picker gets the focus, so the check
  // for `disabled` covers both.
  const handleOpen = () => {
    if (!disabled) setOpen(true);
  };
  const handleClose = () => setOpen(false);

  // The comparison is strict, so the number 2 doesn't find an option with the value "2". Without a
  // match the field gets no text.
  const chosen = options.find((option) => option.value === value);
  const { label, required } = wrapperProps;

  // The parent can set `open` on a disabled select, so the focused look depends on both. A
  // `testID` in `attributes` replaces the default one, because it is spread later.
  return (
    <InputWrapper
      {...wrapperProps}
      size={size}
      disabled={disabled}
      hasError={hasError}
      isFocused={open && !disabled}
      // An option with the value 0 or "" also has a text, which needs a raised label.
      hasValue={!!value || !!chosen?.label}
      startElement={icon && <Icon svg={icon} />}
      // Presses go through the icon to the field.
      endElement={<Icon svg={open ? ChevronUp : ChevronDown} size={4} style={{ pointerEvents: 'none' }} />}
      attributes={{ testID: 'qz-select', ...attributes }}
    >
      {({ style }) => (
        <>
          <ValueArea
            label={label}
            text={chosen?.label}
            isOpen={open}
            disabled={disabled}
            required={required}
            popup="listbox"
            onPress={handleOpen}
            style={[size && sizes[`--size-${size}`], style]}
            attributes={{ ...errorAttributes, ...pressableAttributes }}
          />
          <Picker
            label={label}
            attributes={pickerAttributes}
            selectedValue={value}
            options={options}
            open={open}
            onSelected={(next) => {
              // Closing comes first, so callers get `onClose` before `onValueChange`. Choosing 2
              // in an open select reports the closing and then the 2.
              handleClose();
              setValue(next);
            }}
            onOpen={handleOpen}
            onClose={handleClose}
            disabled={disabled}
          />
        </>
      )}
    </InputWrapper>
  );
}
