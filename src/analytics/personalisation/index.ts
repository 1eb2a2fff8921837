export { getMonetateData } from './getMonetateData';
export { trackMonetateEvent } from './trackMonetateEvent';
