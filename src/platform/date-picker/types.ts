export interface DateTimeRequest {
  mode: 'date' | 'time';
  /** Where the dialog starts; now, when there is none. The half that isn't asked for (day or time) is kept. */
  value?: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** A browser goes by the language it is set to instead. */
  is24Hour?: boolean;
  /** What the dialog asks for. A phone's dialog has no room for it. */
  label?: string;
  textColor?: string;
  accentColor?: string;
  isDarkModeEnabled?: boolean;
  testID?: string;
  /** Aborting shuts the dialog as if the customer had called it off. */
  signal?: AbortSignal;
}

export interface DatePickerPlatform {
  /** Opens the system's dialog for a date or a time of day. Gives undefined when the customer calls it off. */
  pickDateTime: (request: DateTimeRequest) => Promise<Date | undefined>;
}
