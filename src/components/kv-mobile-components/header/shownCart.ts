import { createRef } from 'react';
import type { View } from 'react-native';

/** The cart button in the header of the top screen. */
export const shownCart = createRef<View>();
