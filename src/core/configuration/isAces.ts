import { getState } from '@/core/store/storeAccess';
import { getACESEndpointsEnabled } from './monetateFlags';

/** Whether the newer back end serves vehicles, catalogue and products at this moment. */
export const isAces = () => !!getACESEndpointsEnabled(getState());
