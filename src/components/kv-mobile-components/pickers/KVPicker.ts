import { Chooser } from './Chooser';
import { DatePicker } from './DatePicker';
import { Picker } from './Picker';

/**
 * A field whose value is selected, not typed: `KVPicker.Date`, `KVPicker.Chooser`, or a custom picker with `render`.
 */
export const KVPicker = Object.assign(Picker, { Date: DatePicker, Chooser });
