/*
 * Shows `Icon` in a light and a dark theme: the whole set at three sizes, a row of colours, and an
 * icon beside a text and in a fixed box. The set is read as a namespace, so a new export in
 * `icons.ts` appears here by itself.
 */
import { LightAndDark } from '../gallery/LightAndDark';
import * as icons from '../icons/icons';
import { Text } from '../text/Text';
import { View } from '../view/View';
import { Icon } from './Icon';

/**
 * With a unit of 4, sizes 16, 6 (the default) and 4 give 64, 24 and 16. `autoWidth` ignores the
 * size and fills the 56 × 56 box.
 */
export default {
  'the whole set at 64, 24 and 16': (
    <LightAndDark>
      <View direction="row" wrap gap={3}>
        {Object.entries(icons).map(([name, svg]) => (
          <View key={name} width={116}>
            <View direction="row" align="end" gap={1}>
              <Icon svg={svg} size={16} />
              <Icon svg={svg} />
              <Icon svg={svg} size={4} />
            </View>
            <Text variant="subtitle-regular">{name}</Text>
          </View>
        ))}
      </View>
    </LightAndDark>
  ),
  colours: (
    <LightAndDark>
      <View direction="row" gap={3}>
        {(['accent', 'success', 'error', 'warning', 'focus', '500', 'on-disabled'] as const).map((color) => (
          <Icon key={color} svg={icons.CheckmarkCircle} color={color} size={8} />
        ))}
      </View>
    </LightAndDark>
  ),
  'beside a text, filling its box': (
    <LightAndDark>
      <View direction="row" align="center" gap={2}>
        <Icon svg={icons.ExclamationCircle} color="error" size={5} />
        <Text>This part doesn't fit your vehicle</Text>
      </View>
      <View width={56} height={56} borderColor="300">
        <Icon svg={icons.Car} autoWidth />
      </View>
    </LightAndDark>
  ),
};
