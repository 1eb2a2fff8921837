import { createContext, useContext } from 'react';

export type AccordionVariant = 'list' | 'filled';

interface AccordionState {
  open: boolean;
  disabled?: boolean;
  variant?: AccordionVariant;
  onToggle?: (open: boolean) => void;
}

/** The state that an accordion shares with its header and its content. */
export const AccordionContext = createContext<AccordionState>({ open: false });
export const AccordionContextProvider = AccordionContext.Provider;
export const useAccordion = () => useContext(AccordionContext);

/** Undefined for an accordion without a name. */
export type AccordionName = string | undefined;

interface AccordionGroupState {
  openAccordionNames?: AccordionName[];
  onGroupChange?: (names: AccordionName[]) => void;
  disabled?: boolean;
  variant?: AccordionVariant;
}

/** Empty outside a group. */
const AccordionGroupContext = createContext<AccordionGroupState>({});
export const AccordionGroupContextProvider = AccordionGroupContext.Provider;
export const useAccordionGroup = () => useContext(AccordionGroupContext);
