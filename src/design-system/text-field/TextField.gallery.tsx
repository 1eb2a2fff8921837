/*
 * Shows the text field in its sizes and variants, inside form controls, and with elements at its
 * start or end. Most examples are plain fields with a default value; the password needs a
 * component of its own, because its button has to change the type of the field it sits in.
 */
import { useState } from 'react';
import { PlatformPressable } from '../button/PlatformPressable';
import { FormControl } from '../form-control/FormControl';
import { LightAndDark } from '../gallery/LightAndDark';
import { Icon } from '../icon/Icon';
import { CheckmarkCircle, PasswordHidden, PasswordShow, Search } from '../icons/icons';
import { TextField } from './TextField';

/**
 * A press flips one flag, from which the type, the button's label and its icon follow. The label
 * and the icon stand for what the next press does, not for the present state. The field stays
 * mounted throughout, since only its props change.
 */
function Password() {
  const [isShown, setIsShown] = useState(false);
  return (
    <TextField
      label="Password"
      required
      type={isShown ? 'text' : 'password'}
      defaultValue="torque-wrench"
      endElement={
        <PlatformPressable
          onPress={() => setIsShown(!isShown)}
          attributes={{ 'aria-label': isShown ? 'Hide password' : 'Show password', hitSlop: 12 }}
        >
          <Icon svg={isShown ? PasswordHidden : PasswordShow} />
        </PlatformPressable>
      }
    />
  );
}

/**
 * The fields in a form set no state themselves: error, success and disabled are set on the form
 * control, and the last control passes its state to two fields at once. The small and alt examples
 * come in pairs, empty and filled, because the style of the label depends on whether there is a
 * value.
 */
export default {
  large: (
    <LightAndDark>
      <TextField label="First name" />
      <TextField label="Email" type="email" required defaultValue="dana@example.com" />
      <TextField label="Find a part" startElement={<Icon svg={Search} size={5} />} />
      <TextField label="Apartment, suite, unit, building or floor (optional)" />
      <Password />
    </LightAndDark>
  ),
  'in a form': (
    <LightAndDark>
      <FormControl hasError>
        <TextField label="ZIP code" required type="number" defaultValue="9810" />
        <FormControl.Error>Please enter a valid ZIP code</FormControl.Error>
      </FormControl>
      <FormControl hasSuccess>
        <TextField
          label="Rewards ID"
          defaultValue="4410 2087 1193 0042"
          endElement={<Icon svg={CheckmarkCircle} color="success" />}
        />
        <FormControl.Success>This is your card</FormControl.Success>
      </FormControl>
      <FormControl disabled>
        <TextField label="Phone number" />
        <TextField label="Phone number" type="tel" defaultValue="(206) 555-0142" />
        <FormControl.Helper>Call the store to change it</FormControl.Helper>
      </FormControl>
    </LightAndDark>
  ),
  'small and alt': (
    <LightAndDark>
      <TextField size="small" label="Coupon code" />
      <TextField size="small" label="Coupon code" defaultValue="BRAKES10" />
      <TextField variant="alt" label="Street address" />
      <TextField
        variant="alt"
        label="Street address"
        defaultValue="1200 Rainier Avenue South, Apartment 214"
      />
      <TextField variant="alt" size="small" label="City" />
      <TextField variant="alt" size="small" label="City" defaultValue="Seattle" />
    </LightAndDark>
  ),
};
