/*
 * Keeps the list of open names for the accordions inside it and shares it through a context, with
 * the callback that replaces it. Several accordions may be open at once.
 */
import type { ReactNode } from 'react';
import { useControlledValue } from '../controlled-value/useControlledValue';
import {
  AccordionGroupContextProvider,
  type AccordionName,
  type AccordionVariant,
} from './accordionContexts';

interface AccordionGroupProps {
  /** The names of the open accordions. */
  openItems?: AccordionName[];
  defaultOpenItems?: AccordionName[];
  onOpenItemsChange?: (names: AccordionName[]) => void;
  disabled?: boolean;
  variant?: AccordionVariant;
  children?: ReactNode;
}

/**
 * A constant outside the component, so the fallback is the same array on every render.
 */
const none: AccordionName[] = [];

export function AccordionGroup({
  openItems,
  defaultOpenItems,
  onOpenItemsChange,
  disabled,
  variant,
  children,
}: AccordionGroupProps) {
  const [openAccordionNames, onGroupChange] = useControlledValue(
    { defaultValue: defaultOpenItems, value: openItems, onValueChange: onOpenItemsChange },
    none,
  );
  // An undefined `variant` lets each accordion use its own.
  const group = { openAccordionNames, onGroupChange, disabled, variant };
  return <AccordionGroupContextProvider value={group}>{children}</AccordionGroupContextProvider>;
}
