import type { KeyboardEvent } from 'react';
import type { ArrowKeysPlatform } from './types';

const steps: Partial<Record<string, number>> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

export const arrowKeys: ArrowKeysPlatform['arrowKeys'] = (role, onMove) => {
  const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    const step = steps[event.key];
    const choices = [
      ...event.currentTarget.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`),
    ];
    const current = choices.indexOf(event.target as HTMLElement);
    // A field among the choices needs the keys itself. From the list as a whole, the first or last choice comes next.
    if (!step || (current < 0 && event.target !== event.currentTarget)) return;
    event.preventDefault();
    const next = choices.at(current < 0 ? Math.min(step, 0) : (current + step) % choices.length);
    next?.focus();
    if (next) onMove?.(next);
  };
  return { onKeyDown };
};
