import { createContext, useContext } from 'react';
import type { ColorRole } from '../theme/theme';

/** A grey background gives its texts a role such as "on-200", which no theme has. Texts on it need their own colour. */
export type TextColorRole = ColorRole | `on-${ColorRole}`;
export type TextAlign = 'start' | 'center' | 'end';

/** The text styles that a `View` passes to the texts inside it. */
export interface StylingFromParent {
  color?: TextColorRole;
  align?: TextAlign;
}

export const StylingFromParentContext = createContext<StylingFromParent | undefined>(undefined);

export const useStylingFromParent = () => useContext(StylingFromParentContext);
