export { DotHost } from './DotHost';
export { AddIcon, SubtractIcon, TrashIcon } from './icons';
export { QuantityCartButton } from './QuantityCartButton';
export { QuantityCartModifierButton } from './QuantityCartModifierButton';
export { SubButton } from './SubButton';
