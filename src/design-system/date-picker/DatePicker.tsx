import { DateTimeField, type DateTimeFieldProps } from './DateTimeField';

export const DatePicker = (props: DateTimeFieldProps) => <DateTimeField {...props} mode="date" />;
