/*
 * Shows selects in their sizes and variants, with and without a chosen value, and in the error and
 * disabled states. The error is set on the surrounding form control, not on the select.
 */
import { FormControl } from '../form-control/FormControl';
import { LightAndDark } from '../gallery/LightAndDark';
import { Car } from '../icons/icons';
import { Select } from './Select';

/**
 * Runs backwards from 2026 to 2003.
 */
const years = Array.from({ length: 24 }, (_, index) => ({
  value: 2026 - index,
  label: String(2026 - index),
}));
/**
 * Includes 0, which is a real choice here and must show its text "No tires" rather than an empty
 * field.
 */
const quantities = [0, 1, 2, 4].map((value) => ({ value, label: value ? `${value} tires` : 'No tires' }));

export default {
  sizes: (
    <LightAndDark>
      <Select label="Year" options={years} />
      <Select label="Year" required options={years} defaultValue={2019} icon={Car} />
      <Select label="Tires" options={quantities} defaultValue={0} size="small" />
      <Select label="Tires" options={quantities} defaultValue={4} variant="alt" />
    </LightAndDark>
  ),
  states: (
    <LightAndDark>
      <FormControl hasError>
        <Select label="Year" options={years} />
        <FormControl.Error>Choose the year of your vehicle</FormControl.Error>
      </FormControl>
      <Select label="Year" options={years} defaultValue={2024} disabled />
    </LightAndDark>
  ),
};
