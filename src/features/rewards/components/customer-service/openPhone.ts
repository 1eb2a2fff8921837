import { openUrl } from '@/platform/links';

/** Hands a number to the phone's dialler. Where there is none, nothing happens. */
export async function openPhone(phoneNumber: string): Promise<void> {
  await openUrl(`tel:${phoneNumber.replaceAll('-', '')}`).catch(() => {});
}

/** With hyphens at which no line ends, for a number among words. */
export const keepTogether = (phoneNumber: string) => phoneNumber.replaceAll('-', '\u2011');
