/*
 * Describes the options of a select and the props shared by both pickers, which leave the open
 * state and the chosen value to their parent.
 */
import type { PickerProps as NativePickerProps } from '@react-native-picker/picker';

export type SelectValue = string | number;

export interface SelectOption {
  value: SelectValue;
  /** Unique within one select. */
  label: string;
  testID?: string;
}

export interface PickerProps {
  label?: string;
  selectedValue?: SelectValue;
  options: SelectOption[];
  open: boolean;
  onSelected: (value: SelectValue) => void;
  onOpen: () => void;
  onClose: () => void;
  disabled?: boolean;
  attributes?: NativePickerProps<SelectValue>;
}
