import { type StyleProp, Text, type TextStyle, useWindowDimensions } from 'react-native';
import { AlertRegion } from './AlertRegion';

interface FieldHintProps {
  /** The field names it as what describes it. */
  id: string;
  children?: string;
  /** For help that was there from the start: nobody wants to be interrupted by it. */
  isSilent?: boolean;
  style: StyleProp<TextStyle>;
}

/** What stands under a field. Help takes one line; a message is shown whole, and spoken by readers as soon as it's there. */
export function FieldHint({ id, children, isSilent, style }: FieldHintProps) {
  const { fontScale } = useWindowDimensions();
  return (
    <AlertRegion>
      {!!children && (
        <Text
          key={String(isSilent)} // a message in place of the help is a new alert
          id={id}
          testID="helperText"
          role={isSilent ? undefined : 'alert'}
          aria-live={isSilent ? undefined : 'assertive'}
          accessible={!isSilent}
          numberOfLines={isSilent ? Math.ceil(fontScale) : undefined} // more help only for who reads large letters
          style={style}
        >
          {children}
        </Text>
      )}
    </AlertRegion>
  );
}

/** What the field itself says of its hint: a browser knows such attributes, a phone has a place for a text. */
export const describeByHint = (id: string, hint: string | undefined, isError: boolean) =>
  hint
    ? {
        'aria-invalid': isError,
        'aria-describedby': id,
        accessibilityHint: hint,
      }
    : {};
