export type SelectValue = string | number;

export interface SelectOption {
  value: SelectValue;
  /** Unique within one select. */
  label: string;
  testID?: string;
}
