/*
 * Draws a header that opens and closes the content below it. The state comes from the group's list
 * of open names if there is one, otherwise from the `open` prop or the accordion's own state. It
 * goes to the header and the content through a context, and a press on the header comes back
 * through `onToggle` there.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { useControlledValue } from '../controlled-value/useControlledValue';
import { createStyles, useStyles } from '../theme/styles';
import { View } from '../view/View';
import { AccordionContent } from './AccordionContent';
import { AccordionContextProvider, type AccordionVariant, useAccordionGroup } from './accordionContexts';
import { AccordionTrigger } from './AccordionTrigger';
import { warnAboutGroup } from './groupWarnings';

interface AccordionProps {
  headerOptions: ComponentProps<typeof AccordionTrigger>;
  open?: boolean;
  defaultOpen?: boolean | null;
  onToggle?: (open: boolean) => void;
  disabled?: boolean;
  variant?: AccordionVariant;
  /** Identifies the accordion in its group. */
  name?: string;
  style?: StyleProp<ViewStyle>;
  attributes?: ViewProps;
  children?: ReactNode;
}

export function Accordion({
  headerOptions,
  open: ownOpen,
  defaultOpen,
  onToggle,
  disabled: ownDisabled,
  variant: ownVariant,
  name,
  style,
  attributes,
  children,
}: AccordionProps) {
  const styles = useStyles(sheet);
  const { openAccordionNames: openNames, onGroupChange, ...group } = useAccordionGroup();
  // Runs in a group too, as hooks can't be skipped, but `isOpen` isn't used for drawing there.
  const [isOpen, setIsOpen] = useControlledValue(
    { defaultValue: defaultOpen, value: ownOpen, onValueChange: onToggle },
    false,
  );
  if (openNames) {
    warnAboutGroup(
      { open: ownOpen, defaultOpen, disabled: ownDisabled, name, variant: ownVariant },
      group.disabled,
    );
  }

  // The group's variant wins over the accordion's own: `filled` in the group and `list` here give
  // `filled`.
  const variant = group.variant ?? ownVariant ?? 'list';
  const accordion = {
    open: openNames ? openNames.includes(name) : isOpen,
    disabled: group.disabled || ownDisabled,
    variant,
    // The group's callback gets a new list, and the current one isn't modified. Names must differ
    // within a group: accordions with the same name, or with none, open and close together.
    onToggle: (next: boolean) => {
      if (openNames) onGroupChange?.(next ? [...openNames, name] : openNames.filter((open) => open !== name));
      setIsOpen(next);
    },
  };

  // `attributes` and `style` come last, so the caller can replace the test id and the background.
  return (
    <View
      attributes={{ testID: 'qz-accordion', ...attributes }}
      style={[styles.root, variant !== 'list' && styles['--filled-background'], style]}
    >
      <AccordionContextProvider value={accordion}>
        <AccordionTrigger {...headerOptions} />
        <AccordionContent>{children}</AccordionContent>
      </AccordionContextProvider>
    </View>
  );
}

const sheet = createStyles((theme) => ({
  root: { backgroundColor: theme['color-secondary'] },
  '--filled-background': { backgroundColor: theme['color-100'] },
}));
