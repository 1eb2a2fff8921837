import { type StyleProp, Text, type TextStyle, useWindowDimensions } from 'react-native';
import { AlertRegion } from './AlertRegion';

interface FieldHintProps {
  /** The field refers to this id in `aria-describedby`. */
  id: string;
  children?: string;
  /** For help that is always visible and needs no announcement. */
  isSilent?: boolean;
  style: StyleProp<TextStyle>;
}

/** The text under a field. Help is cut to one line. A message is shown in full and announced by screen readers. */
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

/** The props that connect a field with its hint: ARIA attributes in a browser, `accessibilityHint` on a phone. */
export const describeByHint = (id: string, hint: string | undefined, isError: boolean) =>
  hint
    ? {
        'aria-invalid': isError,
        'aria-describedby': id,
        accessibilityHint: hint,
      }
    : {};
