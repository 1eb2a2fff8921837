import type { TextInputProps } from 'react-native';

type Kind = TextInputProps['autoComplete'];

export interface AutofillPlatform {
  /** The `autoComplete` values for the fields of an address. */
  addressLines: { street: Kind; extra: Kind; city: Kind };
}
