import { getRequest } from '@/core/http/requests';
import { inTime } from '@/core/inTime';

/** Nobody looks at a loader for ever: what doesn't come in time has failed, and can be asked for again. */
export const readInTime = <Reply>(...request: Parameters<typeof getRequest>) =>
  inTime(getRequest<Reply>(...request));
