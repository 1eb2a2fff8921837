/*
 * Shows the same checkbox and captions under four sets of flags, in both colour modes, and an
 * error caption aligned to the right. `Captions` holds all three kinds, so the flags alone decide
 * which one is visible.
 */
import { LightAndDark } from '../gallery/LightAndDark';
import { Checkbox } from '../checkbox/Checkbox';
import { FormControl } from './FormControl';

const Captions = () => (
  <>
    <FormControl.Helper>Needed once, to open your account.</FormControl.Helper>
    <FormControl.Error>Accept the terms to go on.</FormControl.Error>
    <FormControl.Success>Thank you.</FormControl.Success>
  </>
);

export default {
  'each state of a field': (
    <LightAndDark>
      {[{}, { hasError: true }, { hasSuccess: true }, { disabled: true }].map((flags) => (
        <FormControl key={JSON.stringify(flags)} {...flags}>
          <Checkbox label="I accept the terms" />
          <Captions />
        </FormControl>
      ))}
    </LightAndDark>
  ),
  'caption at the right': (
    <FormControl hasError>
      <FormControl.Error helperPosition="right">17 of 17 characters</FormControl.Error>
    </FormControl>
  ),
};
