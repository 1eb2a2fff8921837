/*
 * Shows the text component by variant, by weight, with its single style props, and on coloured
 * backgrounds. The first groups are repeated in the light and dark themes, and the sample texts
 * stay the same or nearly so within a group, so that differences in the fonts stand out.
 */
import { LightAndDark } from '../gallery/LightAndDark';
import { View } from '../view/View';
import { Text } from './Text';

/**
 * The weights appear in both font families, with digits and letters that reach below the line. The
 * upper-case sample is written in lower case, so the capitals come from the style. On the coloured
 * grounds no text sets a colour: it takes the one that the surrounding view provides. Those texts
 * use size 125, the smallest that the text component accepts on the accent colour without a
 * warning.
 */
export default {
  variants: (
    <LightAndDark>
      <Text variant="display-1">Brake pads that stop squealing</Text>
      <Text variant="display-2">Brake pads that stop squealing</Text>
      <Text variant="display-3">Brake pads that stop squealing</Text>
      <Text variant="display-4">Brake pads that stop squealing</Text>
      <Text variant="display-5">Brake pads that stop squealing</Text>
      <Text variant="large-body">Large body: fits your 2016 pickup, front axle.</Text>
      <Text variant="main-body">Main body: fits your 2016 pickup, front axle.</Text>
      <Text variant="small-body">Small body: fits your 2016 pickup, front axle.</Text>
      <Text variant="subtitle-bold">Subtitle bold: part number 4471-F</Text>
      <Text variant="subtitle-regular">Subtitle regular: part number 4471-F</Text>
      <Text variant="inline-link">Inline link</Text>
      <Text variant="text-link">Text link</Text>
      <Text variant="button">Button</Text>
      <Text variant="button-accessible">Button accessible</Text>
      <Text variant="input">Input</Text>
    </LightAndDark>
  ),
  weights: (
    <LightAndDark>
      {(['light', 'regular', 'medium', 'bold', 'heavy'] as const).map((weight) => (
        <View key={weight}>
          <Text weight={weight}>Body {weight} 0123456789</Text>
          <Text weight={weight} fontFamily="headline" size="150" lineHeight={1.25}>
            Headline {weight} $129.99 Qgjy
          </Text>
        </View>
      ))}
    </LightAndDark>
  ),
  'cut off, raised, struck through': (
    <LightAndDark>
      <Text maxLines={1}>
        A name so long that one line can never hold the whole of it, whatever the phone
      </Text>
      <Text textCase="uppercase" align="end">
        upper case at the end
      </Text>
      <Text decoration="line-through" color="500" size="087">
        $54.99
      </Text>
      <Text fontStyle="italic" align="center">
        Centred and slanted, <Text weight="bold">with a bold part</Text> inside
      </Text>
      <Text lineHeight={2}>
        Lines that stand twice their size apart, so that this text takes a lot of room.
      </Text>
    </LightAndDark>
  ),
  'on coloured ground': (
    <View gap={2}>
      {(['accent', 'primary', 'error', 'success', 'warning', 'focus', 'disabled', 'background'] as const).map(
        (role) => (
          <View key={role} backgroundColor={role} padding={12}>
            <Text size="125" lineHeight={1.25}>
              {role}
            </Text>
          </View>
        ),
      )}
    </View>
  ),
};
