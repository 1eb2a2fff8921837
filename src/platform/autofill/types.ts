import type { TextInputProps } from 'react-native';

type Kind = TextInputProps['autoComplete'];

export interface AutofillPlatform {
  /** What goes into `autoComplete` of the fields of an address. */
  addressLines: { street: Kind; extra: Kind; city: Kind };
}
