/*
 * Shows the gauge partly filled, full and with a fraction, at three widths whose container is half
 * as high as wide.
 */
import { View } from 'react-native';
import { LightAndDark } from '../gallery/LightAndDark';
import { Speedometer } from './Speedometer';

/**
 * The bottom margin leaves room for the label, which hangs below the container.
 */
const show = (width: number, value: number, steps: number) => (
  <View style={{ width, height: width / 2, marginTop: 20, marginBottom: 60, alignSelf: 'center' }}>
    <Speedometer value={value} steps={steps} label="Credits" />
  </View>
);

export default {
  speedometer: (
    <LightAndDark>
      {show(300, 2, 5)}
      {show(180, 5, 5)}
      {show(130, 3.5, 10)}
    </LightAndDark>
  ),
};
