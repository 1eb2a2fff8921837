import { createContext, useContext } from 'react';
import type { ColorRole } from '../theme/theme';

/** A background in a grey step hands on a role that no theme has: texts on it choose their own colour. */
export type TextColorRole = ColorRole | `on-${ColorRole}`;
export type TextAlign = 'start' | 'center' | 'end';

/** What a `View` tells the texts inside it. */
export interface StylingFromParent {
  color?: TextColorRole;
  align?: TextAlign;
}

export const StylingFromParentContext = createContext<StylingFromParent | undefined>(undefined);

export const useStylingFromParent = () => useContext(StylingFromParentContext);
