import { BarlowCondensed_400Regular } from '@expo-google-fonts/barlow-condensed/400Regular';
import { BarlowCondensed_600SemiBold } from '@expo-google-fonts/barlow-condensed/600SemiBold';
import { BarlowCondensed_800ExtraBold } from '@expo-google-fonts/barlow-condensed/800ExtraBold';

const robotoFile: string = require('@fontsource-variable/roboto/files/roboto-latin-wght-normal.woff2');
const robotoItalicFile: string = require('@fontsource-variable/roboto/files/roboto-latin-wght-italic.woff2');

/** In the browser's build, importing a file returns its address. */
const files = {
  KestrovaCondensed: BarlowCondensed_400Regular,
  // For the labels of buttons. The real medium weight is too thin for small, narrow capitals on a large dark button.
  KestrovaCondensedMedium: BarlowCondensed_600SemiBold,
  KestrovaCondensedHeavy: BarlowCondensed_800ExtraBold,
};

// Each font is registered for every weight, or the browser would add fake bold.
const faces = Object.entries(files).map(
  ([family, file]) => new FontFace(family, `url("${file}")`, { weight: '1 1000' }),
);
/** Android's default font, so that lines break as on a phone. The file contains every weight. */
const roboto = new FontFace('Roboto', `url("${robotoFile}")`, { weight: '100 900' });
const robotoItalic = new FontFace('Roboto', `url("${robotoItalicFile}")`, {
  weight: '100 900',
  style: 'italic',
});
for (const font of [...faces, roboto, robotoItalic]) document.fonts.add(font);
// Loads the fonts of Home during the start, as the splash screen waits for them.
for (const font of [roboto, ...faces.filter(({ family }) => family !== 'KestrovaCondensedHeavy')])
  font.load().catch(() => {});

/** Loads all fonts of the brand. Without this, each one loads with the first text that needs it, which then appears late. */
export async function loadFonts(): Promise<void> {
  await Promise.allSettled(faces.map((font) => font.load()));
}

/** Waits for the fonts of the rendered texts. */
export async function waitForUsedFonts(): Promise<void> {
  document.body.getBoundingClientRect(); // the layout starts loading the fonts that the texts need
  const used = [...document.fonts].filter(({ status }) => status === 'loading');
  await Promise.allSettled(used.map(({ loaded }) => loaded));
}
