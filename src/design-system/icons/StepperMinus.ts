import { createIcon } from './createIcon';

export const StepperMinus = createIcon('StepperMinus', { lines: 'M5 12h14' });
