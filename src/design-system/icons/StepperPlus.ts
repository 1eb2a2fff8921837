import { createIcon } from './createIcon';

export const StepperPlus = createIcon('StepperPlus', { lines: 'M12 5v14M5 12h14' });
