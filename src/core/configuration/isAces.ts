import { getState } from '@/core/store/storeAccess';
import { getACESEndpointsEnabled } from './monetateFlags';

/** Whether vehicles, catalogue and products come from the newer back end. */
export const isAces = () => !!getACESEndpointsEnabled(getState());
