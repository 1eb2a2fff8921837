import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';

/** "987" from the product page "/p/brake-pads/987_0_0". */
export function getSkuFromPDPUrl(url?: string | null): string {
  try {
    const page = url?.split(/[?#]/)[0]?.split('/').at(-1);
    return page?.split('_')[0] ?? '';
  } catch (error) {
    notifyAboutError(`error while parsing a sku number ${(error as Error).message}`);
    return '';
  }
}
