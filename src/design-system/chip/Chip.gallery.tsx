/*
 * Shows three chips in a wrapping row, in light and dark: plain, closable with the default button
 * name, and closable with its own.
 */
import { View } from 'react-native';
import { LightAndDark } from '../gallery/LightAndDark';
import { Chip } from './Chip';

export default {
  chip: (
    <LightAndDark>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        <Chip label="Ceramic" />
        <Chip label="In stock" onClose={() => {}} />
        <Chip label="Front axle" onClose={() => {}} closeButtonTitle="Remove Front axle" />
      </View>
    </LightAndDark>
  ),
};
