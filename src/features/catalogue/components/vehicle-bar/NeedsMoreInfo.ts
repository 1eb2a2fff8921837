import { carWithBadge } from '@/design-system/icons/carWithBadge';
import { createIcon } from '@/design-system/icons/createIcon';

/** The car with an "i": its maker and model alone don't say whether the part fits. */
export const NeedsMoreInfo = createIcon('NeedsMoreInfo', {
  shape: carWithBadge('M15 4.3h2v2h-2zM15 7.3h2v4.4h-2z'),
});
