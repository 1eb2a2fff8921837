import { askVendor, recordVendorCall } from './recorder';

interface InterceptResult {
  passed: boolean;
}

/** In-app feedback. */
export const Qualtrics = {
  initializeProjectWithExtRefId: async (brand: string, projectId: string, extRefId: string) =>
    askVendor('Qualtrics', 'initializeProjectWithExtRefId', [brand, projectId, extRefId], {
      passed: true,
    } as InterceptResult),
  setString: (key: string, text: string) => recordVendorCall('Qualtrics', 'setString', key, text),
  registerViewVisit: (name: string) => recordVendorCall('Qualtrics', 'registerViewVisit', name),
  resetViewCounter: () => recordVendorCall('Qualtrics', 'resetViewCounter'),
  resetTimer: () => recordVendorCall('Qualtrics', 'resetTimer'),
  evaluateIntercept: (id: string) =>
    askVendor<InterceptResult>('Qualtrics', 'evaluateIntercept', [id], { passed: false }),
  displayIntercept: (id: string) => recordVendorCall('Qualtrics', 'displayIntercept', id),
};
