import type { ComponentType, PropsWithChildren } from 'react';
import { Defs } from 'react-native-svg';

/** `Defs`, whose types for a browser know no children. */
export const Definitions = Defs as ComponentType<PropsWithChildren>;
