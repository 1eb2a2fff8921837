/*
 * Keeps the open state that connects a field to the content opened from it. A press on the field,
 * the opened content and the parent's `ref` all go through `togglePicker`, which updates the state
 * and notifies the parent. The selected value isn't stored here: it arrives through the field's
 * props.
 */
import { type ReactNode, type Ref, type RefObject, useImperativeHandle, useRef, useState } from 'react';
import type { View } from 'react-native';
import { KVPickerTextField, type KVPickerTextFieldProps } from './KVPickerTextField';

interface PickerHandle {
  togglePicker: (isOpen: boolean) => void;
}

export interface PickerProps extends KVPickerTextFieldProps {
  onPress?: () => void;
  onTogglePicker?: (isOpen: boolean) => void;
  /** Shows the open picker without the field, and nothing once it is closed. */
  shouldOnlyShowPicker?: boolean;
  /** Renders the open picker. `ref` is the field's box. */
  render: (picker: PickerHandle & { ref: RefObject<View | null> }) => ReactNode;
  ref?: Ref<PickerHandle>;
}

interface OpenedProps extends PickerHandle, Pick<PickerProps, 'render'> {
  box: RefObject<View | null>;
}

/**
 * As a component and not a plain call, it owns the hooks that `render` may use, and they start
 * afresh at each opening.
 */
const Opened = ({ render, togglePicker, box }: OpenedProps) => render({ togglePicker, ref: box });

export function Picker({
  onPress,
  onTogglePicker,
  shouldOnlyShowPicker = false,
  render,
  ref,
  ...field
}: PickerProps) {
  const box = useRef<View>(null);
  // Read on the first render only, so changing `shouldOnlyShowPicker` later doesn't open or close
  // the picker.
  const [isOpen, setIsOpen] = useState(shouldOnlyShowPicker);

  const togglePicker = (next: boolean) => {
    setIsOpen(next);
    onTogglePicker?.(next);
  };
  // Without a dependency list, the handle is renewed on each render and calls the latest
  // `onTogglePicker`.
  useImperativeHandle(ref, () => ({ togglePicker }));

  return (
    <>
      {!shouldOnlyShowPicker && (
        <KVPickerTextField
          {...field}
          isOpen={isOpen}
          onPress={() => {
            // Runs before the state changes, and also for a press that closes the picker.
            onPress?.();
            togglePicker(!isOpen);
          }}
          boxRef={box}
        />
      )}
      {isOpen && <Opened render={render} togglePicker={togglePicker} box={box} />}
    </>
  );
}
