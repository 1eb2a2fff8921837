import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getRequest } from './requests';

/** Asks whether the site is up. Any failure counts as a maintenance break. */
export async function verifyMaintenanceBreak(): Promise<unknown> {
  try {
    return await getRequest(URLBuilderNew.getMaintenanceBreakHealthCheck(), { cache: String(Date.now()) });
  } catch (error) {
    notifyAboutError(`MaintenanceBreakVerificationError: ${(error as Error).message}`);
    throw error;
  }
}
