/*
 * Shows the divider in both colour modes: as a rule in two colours, between two columns, and as a
 * hashmark in four colours. The columns have a fixed height, from which the vertical rule takes
 * its 100%.
 */
import { LightAndDark } from '../gallery/LightAndDark';
import { Text } from '../text/Text';
import { View } from '../view/View';
import { Divider } from './Divider';

export default {
  rules: (
    <LightAndDark>
      <Divider />
      <Divider color="medium-grey" />
    </LightAndDark>
  ),
  'between columns': (
    <LightAndDark>
      <View direction="row" gap={3} height={32} align="center">
        <Text>Front</Text>
        <Divider vertical />
        <Text>Rear</Text>
      </View>
    </LightAndDark>
  ),
  hashmarks: (
    <LightAndDark>
      {(['light-grey', 'medium-grey', 'pale-gray', 'orange'] as const).map((color) => (
        <View key={color} direction="row">
          <Divider variant="hashmark" color={color} />
        </View>
      ))}
    </LightAndDark>
  ),
};
