/*
 * Wraps the system's picker so that the `open` prop controls its dialog. A change of `open`
 * focuses or blurs the picker, and the picker's own focus and blur events go back to the parent,
 * which keeps the state.
 */
import { Picker as NativePicker } from '@react-native-picker/picker';
import { useEffect, useRef } from 'react';
import { createStyles, useStyles } from '../theme/styles';
import { useTheme } from '../theme/ThemeProvider';
import type { PickerProps, SelectValue } from './PickerProps';

/** Only the dialog of the system's picker is visible. Focusing the picker opens it. */
export function Picker({
  selectedValue,
  options,
  open,
  onSelected,
  onOpen,
  onClose,
  disabled = false,
  attributes,
}: PickerProps) {
  const styles = useStyles(sheet);
  const { theme } = useTheme();
  const picker = useRef<NativePicker<SelectValue>>(null);

  useEffect(() => {
    if (!open) return undefined;
    // Kept in a variable because the ref may already be empty when the cleanup runs on unmounting.
    // The cleanup also runs when `open` turns false, and closes the dialog.
    const opened = picker.current;
    opened?.focus();
    return () => opened?.blur();
  }, [open]);

  return (
    <NativePicker
      ref={picker}
      {...attributes}
      mode="dialog"
      style={styles.root}
      selectedValue={selectedValue}
      enabled={!disabled}
      onValueChange={(value) => onSelected(value)}
      onFocus={onOpen}
      onBlur={onClose}
    >
      {options.map((option) => (
        <NativePicker.Item
          key={option.label}
          label={option.label}
          value={option.value}
          testID={option.testID}
          color={theme['color-primary']}
          fontFamily={theme['font-body-regular'].fontFamily}
          style={styles.item}
        />
      ))}
    </NativePicker>
  );
}

/**
 * The picker takes no room and can't be seen, but it stays mounted, because the effect needs
 * something to focus.
 */
const sheet = createStyles((theme) => ({
  root: { height: 0, opacity: 0, backgroundColor: theme['color-on-primary'] },
  item: {
    ...theme['font-body-regular'],
    color: theme['color-primary'],
    backgroundColor: theme['color-on-primary'],
  },
}));
