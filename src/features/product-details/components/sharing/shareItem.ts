import { showAlert } from '@/platform/alert';
import { share } from '@/platform/share';
import { getPageAddress } from '../../api/getPageAddress';

/** Sends somebody the page of a part, for the vehicle that it was chosen for. */
export async function shareItem(path: string, title: string, vehicleId = ''): Promise<void> {
  const message = getPageAddress(path, vehicleId);
  try {
    const outcome = await share({ title, message });
    if (outcome === 'copied') showAlert('Link copied', message);
  } catch (error) {
    showAlert((error as Error).message);
  }
}
