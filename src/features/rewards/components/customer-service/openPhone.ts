import { openUrl } from '@/platform/links';

/** Hands a number to the phone's dialler. Where there is none, nothing happens. */
export async function openPhone(phoneNumber: string): Promise<void> {
  await openUrl(`tel:${phoneNumber.replaceAll('-', '')}`).catch(() => {});
}
