/*
 * Creates a React context for a group's open names, their change callback and its settings. With
 * no provider above, the hook returns an empty object, so its result can be destructured and each
 * field is undefined.
 */
import { createContext, useContext } from 'react';
import type { AccordionVariant } from './AccordionContext';

/** Absent for an accordion without a name. */
export type AccordionName = string | undefined;

interface AccordionGroupState {
  openAccordionNames?: AccordionName[];
  onGroupChange?: (names: AccordionName[]) => void;
  disabled?: boolean;
  variant?: AccordionVariant;
}

/** Empty outside any group. */
const AccordionGroupContext = createContext<AccordionGroupState>({});
export const AccordionGroupContextProvider = AccordionGroupContext.Provider;
export const useAccordionGroup = () => useContext(AccordionGroupContext);
