import { expo } from '../../../app.json';
import { light } from './theme';

interface EmbeddedFont {
  fontFamily: string;
  fontDefinitions: { weight: number }[];
}

test("the phone's build carries every headline face, heavy enough not to be thickened", () => {
  const plugin = expo.plugins.find((entry) => entry[0] === 'expo-font') as
    | [string, { android: { fonts: EmbeddedFont[] } }]
    | undefined;
  const embedded = Object.fromEntries(
    plugin?.[1].android.fonts.map((font) => [font.fontFamily, font.fontDefinitions[0]?.weight]) ?? [],
  );
  for (const weight of ['light', 'regular', 'medium', 'bold', 'heavy'] as const) {
    const token = light[`font-headline-${weight}`];
    // Android thickens a face that is 200 or more lighter than what a text asks for.
    expect(embedded[token.fontFamily]).toBeGreaterThan(Number(token.fontWeight) - 200);
  }
});
