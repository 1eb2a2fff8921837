import { BarlowCondensed_400Regular } from '@expo-google-fonts/barlow-condensed/400Regular';
import { BarlowCondensed_500Medium } from '@expo-google-fonts/barlow-condensed/500Medium';
import { BarlowCondensed_800ExtraBold } from '@expo-google-fonts/barlow-condensed/800ExtraBold';

/** In a browser's build, a file that is imported is its address. */
const files = {
  KestrovaCondensed: BarlowCondensed_400Regular,
  KestrovaCondensedMedium: BarlowCondensed_500Medium,
  KestrovaCondensedHeavy: BarlowCondensed_800ExtraBold,
};

// Each face answers to every weight, else the browser thickens it for a text that asks for bold.
const faces = Object.entries(files).map(
  ([family, file]) => new FontFace(family, `url("${file}")`, { weight: '1 1000' }),
);
for (const face of faces) document.fonts.add(face);
// That of the buttons, which every first screen has, comes while the app still starts.
faces
  .find(({ family }) => family === 'KestrovaCondensedMedium')
  ?.load()
  .catch(() => {});

/** Each face loads by itself for the first text that needs it, but that text is then drawn late. */
export async function loadFonts(): Promise<void> {
  await Promise.allSettled(faces.map((face) => face.load()));
}

/** For those that the drawn texts need. */
export async function waitForUsedFonts(): Promise<void> {
  document.body.getBoundingClientRect(); // in its layout the browser finds out which these are
  const used = [...document.fonts].filter(({ status }) => status === 'loading');
  await Promise.allSettled(used.map(({ loaded }) => loaded));
}
