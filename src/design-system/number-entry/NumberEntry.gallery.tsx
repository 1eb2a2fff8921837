/*
 * Examples of the stepper and the number field in their main states, for the gallery. The stepper
 * with 120 lies above the default maximum of 99, so it shows the error style without `hasError`.
 * The one with 0.5 steps in tenths up to 1.
 */
import { View } from 'react-native';
import { FormControl } from '../form-control/FormControl';
import { LightAndDark } from '../gallery/LightAndDark';
import { NumberField } from './NumberField';
import { Stepper } from './Stepper';

export default {
  stepper: (
    <LightAndDark>
      <View style={{ gap: 16 }}>
        <Stepper defaultValue={2} maxValue={10} />
        <Stepper />
        <Stepper defaultValue={0.5} step={0.1} maxValue={1} />
        <Stepper defaultValue={120} />
        <Stepper defaultValue={4} disabled />
      </View>
    </LightAndDark>
  ),
  field: (
    <LightAndDark>
      <NumberField label="Mileage" defaultValue={48200} />
      <FormControl hasError>
        <NumberField label="Mileage" size="small" />
        <FormControl.Error>Enter what the dashboard shows</FormControl.Error>
      </FormControl>
      <NumberField label="Mileage" defaultValue={48200} disabled />
    </LightAndDark>
  ),
};
