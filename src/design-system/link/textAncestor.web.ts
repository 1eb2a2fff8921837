import type { Context } from 'react';
// @ts-expect-error react-native-web has no types, and keeps this context to itself.
import context from 'react-native-web/dist/exports/Text/TextAncestorContext';

export const TextAncestor: Context<boolean> = context;
