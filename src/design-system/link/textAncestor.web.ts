import type { Context } from 'react';
// @ts-expect-error react-native-web has no types, and doesn't export this context.
import context from 'react-native-web/dist/exports/Text/TextAncestorContext';

export const TextAncestor: Context<boolean> = context;
