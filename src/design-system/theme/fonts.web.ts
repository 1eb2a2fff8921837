import { BarlowCondensed_400Regular } from '@expo-google-fonts/barlow-condensed/400Regular';
import { BarlowCondensed_600SemiBold } from '@expo-google-fonts/barlow-condensed/600SemiBold';
import { BarlowCondensed_800ExtraBold } from '@expo-google-fonts/barlow-condensed/800ExtraBold';

const robotoFile: string = require('@fontsource-variable/roboto/files/roboto-latin-wght-normal.woff2');
const robotoItalicFile: string = require('@fontsource-variable/roboto/files/roboto-latin-wght-italic.woff2');

/** In a browser's build, a file that is imported is its address. */
const files = {
  KestrovaCondensed: BarlowCondensed_400Regular,
  // The labels of buttons: in the medium weight, narrow capitals of 14 points are too thin for their large dark surface.
  KestrovaCondensedMedium: BarlowCondensed_600SemiBold,
  KestrovaCondensedHeavy: BarlowCondensed_800ExtraBold,
};

// Each face answers to every weight, else the browser thickens it for a text that asks for bold.
const faces = Object.entries(files).map(
  ([family, file]) => new FontFace(family, `url("${file}")`, { weight: '1 1000' }),
);
/** What a phone writes in where no face is named, so that lines end where they end there. It holds every weight. */
const roboto = new FontFace('Roboto', `url("${robotoFile}")`, { weight: '100 900' });
const robotoItalic = new FontFace('Roboto', `url("${robotoItalicFile}")`, {
  weight: '100 900',
  style: 'italic',
});
for (const face of [...faces, roboto, robotoItalic]) document.fonts.add(face);
// What Home is written in comes while the app still starts: the splash screen waits for it.
for (const face of [roboto, ...faces.filter(({ family }) => family !== 'KestrovaCondensedHeavy')])
  face.load().catch(() => {});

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
