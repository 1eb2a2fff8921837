import { loadIconFont } from '@/components/kv-mobile-components/icons/iconFont';
import { loadFonts } from '@/design-system/theme/fonts';
import { hideSplash } from '@/platform/splash';

/** On a slow network the typefaces may come late, but the shop opens. */
const LONGEST_WAIT_MS = 2000;

const fonts = Promise.all([loadFonts(), loadIconFont()]);

/** Fades the splash screen out once texts and icons can be drawn as they shall stay. */
export async function hideBootSplash(): Promise<void> {
  await Promise.race([fonts, new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT_MS))]);
  hideSplash({ fade: true });
}
