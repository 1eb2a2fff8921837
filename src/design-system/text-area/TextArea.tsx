/*
 * Turns the text field into a multi-line one by giving it a fixed height and multi-line input
 * attributes; everything else passes through to the field.
 */
import { TextField, type TextFieldProps } from '../text-field/TextField';
import { createStyles, useStyles } from '../theme/styles';

const LINES = 4;

/**
 * The height is exactly four lines plus the padding above and below, so line height and padding
 * must be the same values here and in the style.
 */
const sheet = createStyles((theme) => {
  const lineHeight = theme['unit-5'];
  const padding = theme['unit-4-5'];
  return {
    input: {
      height: LINES * lineHeight + 2 * padding,
      paddingVertical: padding,
      lineHeight,
      textAlignVertical: 'top',
    },
  };
});

export type TextAreaProps = Omit<TextFieldProps, 'type' | 'size' | 'variant'>;

/** A text field of several lines. */
export function TextArea({ inputStyle, inputAttributes, attributes, ...field }: TextAreaProps) {
  const styles = useStyles(sheet);
  // Defaults stand before a spread and can be replaced by the caller; multiline stands after it
  // and cannot.
  return (
    <TextField
      {...field}
      attributes={{ testID: 'qz-textarea', ...attributes }}
      inputStyle={[styles.input, inputStyle]}
      inputAttributes={{ numberOfLines: LINES, ...inputAttributes, multiline: true }}
    />
  );
}
