import { createContext } from 'react';

export const DOT_SIZE = 16;

export interface Point {
  x: number;
  y: number;
}

/** Lets a dot fly from a place on the screen to the cart in the header. */
export const DotContext = createContext<((from: Point) => void) | undefined>(undefined);
