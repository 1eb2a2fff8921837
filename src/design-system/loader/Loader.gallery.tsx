/*
 * Shows the dots and the spinner in each colour on a translucent grey row, then a large spinner in
 * the default colour.
 */
import { View } from 'react-native';
import { LightAndDark } from '../gallery/LightAndDark';
import { Loader } from './Loader';

/**
 * Listed by hand, so a new loader colour appears here only once it is added.
 */
const colors = ['accent', 'primary', 'secondary'] as const;
const row = { flexDirection: 'row', padding: 8, backgroundColor: 'rgba(148, 148, 148, 0.3)' } as const;

export default {
  dots: (
    <LightAndDark>
      <View style={row}>
        {colors.map((color) => (
          <Loader key={color} color={color} />
        ))}
      </View>
    </LightAndDark>
  ),
  spinner: (
    <LightAndDark>
      <View style={row}>
        {colors.map((color) => (
          <Loader key={color} variant="spinner" color={color} />
        ))}
        <Loader variant="spinner" size="large" />
      </View>
    </LightAndDark>
  ),
};
