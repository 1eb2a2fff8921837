/*
 * Shows the options as a listbox inside a modal `<dialog>`, opened and closed by an effect that
 * follows `open`. A press reports the option's value, and the parent then closes the dialog by
 * changing `open`. Closing that starts in the dialog itself reaches the parent through `onClose`.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { arrowKeys } from '@/platform/arrow-keys';
import { openModalDialog } from '@/platform/modal-dialog/openModalDialog';
import { PlatformPressable } from '../button/PlatformPressable';
import { Text } from '../text/Text';
import { createStyles, useStyles } from '../theme/styles';
import { useTheme } from '../theme/ThemeProvider';
import type { PickerProps } from './PickerProps';

/**
 * Shows the options in a dialog, as on a phone. A `<select>` can't be opened from code in every browser, has no event
 * for closing, and converts numbers to strings.
 */
export function Picker({
  label,
  selectedValue,
  options,
  open,
  onSelected,
  onClose,
  disabled = false,
  attributes,
}: PickerProps) {
  const styles = useStyles(sheet);
  const { theme } = useTheme();
  const dialog = useRef<HTMLDialogElement>(null);
  // A disabled picker stays closed even if the parent sets `open`.
  const isShown = open && !disabled;

  // An effect event calls the latest `onClose` without being a dependency. Otherwise a new
  // callback from the parent would close and reopen the dialog.
  const dismiss = useEffectEvent(onClose);
  useEffect(() => {
    if (!isShown || !dialog.current) return undefined;
    const close = openModalDialog(dialog.current, () => dismiss());
    // The options are already rendered when the effect runs, so the selected one can take the
    // focus. If none is selected, this does nothing.
    dialog.current.querySelector<HTMLElement>('[aria-selected=true]')?.focus();
    return close;
  }, [isShown]);

  // The huge spread of the shadow paints the overlay's colour around the dialog. The options are
  // rendered only while it is shown, so a closed dialog holds an empty list.
  return (
    <dialog
      ref={dialog}
      data-testid={attributes?.testID}
      style={{
        width: 'min(320px, calc(100vw - 48px))',
        maxHeight: '70vh',
        padding: 0,
        border: 0,
        borderRadius: theme['radius-small'],
        boxShadow: `0 0 0 100vmax ${theme['color-modal-overlay']}`,
        backgroundColor: theme['color-background'],
      }}
    >
      <div role="listbox" aria-label={label} {...arrowKeys('option')}>
        {(isShown ? options : []).map((option) => {
          const isSelected = option.value === selectedValue;
          return (
            <PlatformPressable
              key={option.label}
              onPress={() => onSelected(option.value)}
              pressColor={theme['color-primary']}
              style={styles.option}
              attributes={{ role: 'option', 'aria-selected': isSelected, testID: option.testID }}
            >
              <Text color="primary" weight={isSelected ? 'bold' : 'regular'}>
                {option.label}
              </Text>
            </PlatformPressable>
          );
        })}
      </div>
    </dialog>
  );
}

/**
 * The negative offset draws the focus outline inside the option's edge.
 */
const sheet = createStyles((theme) => ({
  option: {
    minHeight: theme['unit-12'],
    justifyContent: 'center',
    paddingHorizontal: theme['unit-6'],
    paddingVertical: theme['unit-3'],
    outlineOffset: -2,
  },
}));
