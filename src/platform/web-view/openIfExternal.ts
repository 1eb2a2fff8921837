import { openUrl } from '../links';

/** Opens addresses that aren't web pages, such as phone numbers, outside the app. Returns whether it was one. */
export function openIfExternal(url: string) {
  if (/^(https?|about|blob|data|javascript):/i.test(url)) return false;
  // Without an app for it, the link does nothing, as in every browser.
  openUrl(url).catch(() => {});
  return true;
}
