import { Chooser } from './Chooser';
import { DatePicker } from './DatePicker';
import { Picker } from './Picker';

/** A field that is chosen, not typed: `KVPicker.Date`, `KVPicker.Chooser`, or a picker of one's own by `render`. */
export const KVPicker = Object.assign(Picker, { Date: DatePicker, Chooser });
