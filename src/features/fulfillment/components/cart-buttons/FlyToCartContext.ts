import { createContext } from 'react';

export const DOT_SIZE = 16;

export interface Point {
  x: number;
  y: number;
}

/** Starts an animation: a dot moves from a point on the screen to the cart in the header. */
export const FlyToCartContext = createContext<((from: Point) => void) | undefined>(undefined);
