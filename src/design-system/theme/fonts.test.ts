/*
 * Compares the fonts listed in app.json with the headline tokens, since a phone takes these fonts
 * from its build.
 */
import { expo } from '../../../app.json';
import { light } from './theme';

interface EmbeddedFont {
  fontFamily: string;
  fontDefinitions: { weight: number }[];
}

test("the phone's build contains every headline font, heavy enough to avoid fake bold", () => {
  const plugin = expo.plugins.find((entry) => entry[0] === 'expo-font') as
    | [string, { android: { fonts: EmbeddedFont[] } }]
    | undefined;
  // Maps each family to the weight of its first definition. A family that is missing gives
  // `undefined` below, which fails the test.
  const embedded = Object.fromEntries(
    plugin?.[1].android.fonts.map((font) => [font.fontFamily, font.fontDefinitions[0]?.weight]) ?? [],
  );
  for (const weight of ['light', 'regular', 'medium', 'bold', 'heavy'] as const) {
    const token = light[`font-headline-${weight}`];
    // Android adds fake bold when a font is 200 or more lighter than the requested weight.
    expect(embedded[token.fontFamily]).toBeGreaterThan(Number(token.fontWeight) - 200);
  }
});
