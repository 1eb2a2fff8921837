/*
 * Offers the date and time field with its mode fixed to "time".
 */
import { DateTimeField, type DateTimeFieldProps } from './DateTimeField';

export const TimePicker = (props: DateTimeFieldProps) => <DateTimeField {...props} mode="time" />;
