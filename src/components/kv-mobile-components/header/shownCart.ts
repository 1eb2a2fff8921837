import { createRef } from 'react';
import type { View } from 'react-native';

/** The cart button in the header of the screen that is on top. */
export const shownCart = createRef<View>();
