/*
 * Shows the date and time fields in both colour modes: empty, filled, small, with a minimum date,
 * on a 24-hour clock, in the "alt" variant, with an error and disabled.
 */
import { LightAndDark } from '../gallery/LightAndDark';
import { DatePicker, TimePicker } from './DatePicker';

/**
 * Months count from 0, so this is 18 June 2026, 15:30 local time.
 */
const appointment = new Date(2026, 5, 18, 15, 30);

export default {
  fields: (
    <LightAndDark>
      <DatePicker label="Date of birth" required />
      <DatePicker
        label="Appointment"
        defaultValue={appointment}
        pickerAttributes={{ minimumDate: appointment }}
      />
      <TimePicker label="Pickup time" size="small" />
      <TimePicker label="Pickup time" defaultValue={appointment} pickerAttributes={{ is24Hour: true }} />
    </LightAndDark>
  ),
  states: (
    <LightAndDark>
      <DatePicker label="Last oil change" variant="alt" defaultValue={appointment} />
      <DatePicker label="Last oil change" hasError />
      <DatePicker label="Last oil change" disabled defaultValue={appointment} />
    </LightAndDark>
  ),
};
