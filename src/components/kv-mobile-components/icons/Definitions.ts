import type { ComponentType, PropsWithChildren } from 'react';
import { Defs } from 'react-native-svg';

/** `Defs` with `children`, which its types for browsers lack. */
export const Definitions = Defs as ComponentType<PropsWithChildren>;
