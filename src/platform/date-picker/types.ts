export interface DateTimeRequest {
  mode: 'date' | 'time';
  /** The initial value, by default now. The part that isn't picked (day or time) is kept. */
  value?: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Ignored in a browser, which follows its language setting. */
  is24Hour?: boolean;
  /** The dialog's title in a browser. A phone's dialog has none. */
  label?: string;
  textColor?: string;
  accentColor?: string;
  isDarkModeEnabled?: boolean;
  testID?: string;
  /** Aborting closes the dialog as if the customer had dismissed it. */
  signal?: AbortSignal;
}

export interface DatePickerPlatform {
  /** Opens the system's dialog for a date or a time of day. Resolves with undefined when the customer dismisses it. */
  pickDateTime: (request: DateTimeRequest) => Promise<Date | undefined>;
}
