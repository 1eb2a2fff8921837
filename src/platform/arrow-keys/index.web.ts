/*
 * Turns key presses in a browser into focus moves within a list, or into zooming and panning a
 * picture.
 */
import type { KeyboardEvent as ReactKeyboardEvent } from 'react';
import { moveByKey } from './moveByKey';
import type { ArrowKeysPlatform } from './types';

export const arrowKeys: ArrowKeysPlatform['arrowKeys'] = (role) => ({
  onKeyDown: ({ nativeEvent, currentTarget }: ReactKeyboardEvent) =>
    moveByKey(nativeEvent, currentTarget, role),
});

const PAN_DISTANCE = 80;
/**
 * Each pair is right, then down: ArrowUp gives 0 and -80.
 */
const panDistances: Partial<Record<string, [right: number, down: number]>> = {
  ArrowRight: [PAN_DISTANCE, 0],
  ArrowLeft: [-PAN_DISTANCE, 0],
  ArrowDown: [0, PAN_DISTANCE],
  ArrowUp: [0, -PAN_DISTANCE],
};

export const pictureKeys: ArrowKeysPlatform['pictureKeys'] = (label, isShown, onEnter, onPan) => ({
  role: 'button',
  tabIndex: isShown ? 0 : -1,
  'aria-label': label,
  // Other keys return early and keep their default action, so Tab still leaves the picture.
  onKeyDown: (event: ReactKeyboardEvent) => {
    const distances = panDistances[event.key];
    if (distances) onPan(...distances);
    else if (event.key === 'Enter' || event.key === ' ') onEnter();
    else return;
    // Otherwise the arrow keys and Space would scroll the page too.
    event.preventDefault();
  },
});
