import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getRequest } from './requests';

/** Rejects when the site is down. Any failure counts as that. */
export async function verifyMaintenanceBreak(): Promise<unknown> {
  try {
    return await getRequest(URLBuilderNew.getMaintenanceBreakHealthCheck(), { cache: String(Date.now()) });
  } catch (error) {
    notifyAboutError(`MaintenanceBreakVerificationError: ${(error as Error).message}`);
    throw error;
  }
}
