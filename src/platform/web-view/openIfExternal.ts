import { openUrl } from '../links';

/** Hands addresses that no web page can have, such as phone numbers, to the system. Answers whether it was one. */
export function openIfExternal(url: string) {
  if (/^(https?|about|blob|data|javascript):/i.test(url)) return false;
  // Without a program for it the link does nothing, as in every browser.
  openUrl(url).catch(() => {});
  return true;
}
