import type { PickerProps as NativePickerProps } from '@react-native-picker/picker';
import type { SelectOption, SelectValue } from './SelectOption';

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
