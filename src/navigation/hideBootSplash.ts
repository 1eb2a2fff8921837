import { loadIconFont } from '@/components/kv-mobile-components/icons/iconFont';
import { loadFonts } from '@/design-system/theme/fonts';
import { hideSplash } from '@/platform/splash';

/** On a slow network the typefaces may come late, but the shop opens. */
const LONGEST_WAIT_MS = 2000;

let fonts: Promise<unknown> | undefined;

/** Called at the very start, so that nobody has to wait for them later. */
export function loadBootFonts(): Promise<unknown> {
  fonts ??= Promise.all([loadFonts(), loadIconFont()]);
  return fonts;
}

/** Fades the splash screen out once texts and icons can be drawn as they shall stay. */
export async function hideBootSplash(): Promise<void> {
  await Promise.race([loadBootFonts(), new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT_MS))]);
  hideSplash({ fade: true });
}
