import type { KeyboardEvent as ReactKeyboardEvent } from 'react';
import { moveByKey } from './moveByKey';
import type { ArrowKeysPlatform } from './types';

export const arrowKeys: ArrowKeysPlatform['arrowKeys'] = (role) => ({
  onKeyDown: ({ nativeEvent, currentTarget }: ReactKeyboardEvent) =>
    moveByKey(nativeEvent, currentTarget, role),
});

const LOOK = 80;
const looks: Partial<Record<string, [right: number, down: number]>> = {
  ArrowRight: [LOOK, 0],
  ArrowLeft: [-LOOK, 0],
  ArrowDown: [0, LOOK],
  ArrowUp: [0, -LOOK],
};

export const pictureKeys: ArrowKeysPlatform['pictureKeys'] = (label, isShown, onEnter, onLook) => ({
  role: 'button',
  tabIndex: isShown ? 0 : -1,
  'aria-label': label,
  onKeyDown: (event: ReactKeyboardEvent) => {
    const look = looks[event.key];
    if (look) onLook(...look);
    else if (event.key === 'Enter' || event.key === ' ') onEnter();
    else return;
    event.preventDefault();
  },
});
