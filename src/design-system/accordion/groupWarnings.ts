/*
 * Tells the developer, through the console, which props of an accordion clash with the group
 * around it. The checks are independent, so one call can log several messages. Nothing is
 * returned, thrown or changed: the props keep their values whatever is logged.
 */
import type { AccordionVariant } from './accordionContexts';

interface Accordion {
  open?: boolean;
  defaultOpen?: boolean | null;
  disabled?: boolean;
  name?: string;
  variant?: AccordionVariant;
}

/** Warns about props of an accordion that have no effect in a group. */
export function warnAboutGroup(
  { open, defaultOpen, disabled, name, variant }: Accordion,
  isGroupDisabled = false,
) {
  // Compared with undefined, so that `open={false}` warns as well. Either boolean counts as
  // passing the prop.
  if (open !== undefined) {
    console.warn(
      "The AccordionGroup component will only properly take effect with uncontrolled Accordion components. The 'open' prop must be omitted for an Accordion to be uncontrolled.",
    );
  }
  // Only true warns. False and null ask for nothing that the group would have to ignore.
  if (defaultOpen) {
    console.warn(
      "The 'defaultOpen' prop set on the Accordion component will not take effect while a child of an AccordionGroup. You can either set the initial state for it to be open when using a controlled AccordionGroup or use the uncontrolled AccordionGroup's 'defaultOpenItems' prop.",
    );
  }
  // Only an explicit false contradicts a disabled group. An accordion that leaves the prop out, or
  // sets it to true, agrees with it.
  if (isGroupDisabled && disabled === false) {
    console.warn(
      "The 'disabled' prop set on the Accordion component will not take effect because the 'disabled' prop of the AccordionGroup will override it when set to 'true'.",
    );
  }
  // An empty name counts as a missing one.
  if (!name) {
    console.warn(
      "When using AccordionGroup, it is highly recommended to supply 'name' props to the individual Accordion components or unexpected behavior may occur.",
    );
  }
  if (variant) {
    console.warn(
      "The 'variant' prop set on the Accordion component will not take effect because the 'variant' prop of the AccordionGroup will override it.",
    );
  }
}
