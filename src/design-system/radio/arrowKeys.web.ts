import type { KeyboardEvent } from 'react';

const steps: Partial<Record<string, number>> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** Moves on to the next or previous radio of a group, and chooses it. */
export const arrowKeys = {
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    const step = steps[event.key];
    const radios = [
      ...event.currentTarget.querySelectorAll<HTMLElement>('[role=radio]:not([aria-disabled=true])'),
    ];
    const current = radios.indexOf(event.target as HTMLElement);
    if (!step || current < 0) return;
    event.preventDefault();
    const next = radios.at((current + step) % radios.length);
    next?.focus();
    next?.click();
  },
};
