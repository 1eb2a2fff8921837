import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';

/** Product pages end in the SKU: "/p/brake-pads/987_0_0" is about 987. */
export function getSkuFromPDPUrl(url?: string | null): string {
  try {
    const page = url?.split(/[?#]/)[0]?.split('/').at(-1);
    return page?.split('_')[0] ?? '';
  } catch (error) {
    notifyAboutError(`error while parsing a sku number ${(error as Error).message}`);
    return '';
  }
}
