/*
 * Draws the captions of a field, each of which reads the form control's flags to decide whether it
 * shows. Error and success follow their own flag and can appear together, while the helper gives
 * way to either. The error caption also announces itself and stores its text in
 * `FieldErrorContext`, from where the field takes it.
 */
import { type ReactNode, useContext, useEffect } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { getPlainText } from '../button/getPlainText';
import { useSpokenAlert } from '../accessibility/useSpokenAlert';
import { Text } from '../text/Text';
import { createStyles, useStyles } from '../theme/styles';
import type { ColorRole } from '../theme/theme';
import { View } from '../view/View';
import { FieldErrorContext, useFormControl } from './useFormControl';

interface CaptionProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Only "right" has a style; "left" looks the same as leaving it out.
   */
  helperPosition?: 'left' | 'right';
}

interface CaptionStyle {
  color: ColorRole;
  attributes?: ViewProps;
}

function Caption({ children, style, helperPosition, color, attributes }: CaptionProps & CaptionStyle) {
  const styles = useStyles(sheet);
  return (
    <View
      style={[styles.root, helperPosition === 'right' && styles['--helper-position-right'], style]}
      attributes={{ testID: 'qz-formcontrol', ...attributes }}
    >
      <Text variant="small-body" color={color}>
        {children}
      </Text>
    </View>
  );
}

/**
 * The effects sit in a component of their own, so that they last exactly as long as the error is
 * shown.
 */
export function ErrorCaption(props: CaptionProps) {
  const { hasError } = useFormControl();
  return hasError ? <SpokenError {...props} /> : null;
}
ErrorCaption.displayName = 'FormControl.Error';

/** Spoken when it appears, and later together with its field. */
function SpokenError(props: CaptionProps) {
  const { id, setText } = useContext(FieldErrorContext) ?? {};
  // An empty text differs from undefined: the field still points to this caption by its `id`, but
  // gets no hint.
  const text = getPlainText(props.children) ?? '';
  useSpokenAlert(props.children);
  // The cleanup stores undefined, so that the field doesn't refer to a caption that is gone. When
  // the text changes, it runs before the new text is stored.
  useEffect(() => {
    setText?.(text);
    return () => setText?.();
  }, [setText, text]);
  return <Caption {...props} color="error" attributes={{ id, role: 'alert' }} />;
}

export function SuccessCaption(props: CaptionProps) {
  const { hasSuccess } = useFormControl();
  return hasSuccess ? <Caption {...props} color="success" /> : null;
}
SuccessCaption.displayName = 'FormControl.Success';

/**
 * A disabled field keeps its helper, only in the disabled colour.
 */
export function HelperCaption(props: CaptionProps) {
  const { hasError, hasSuccess, disabled } = useFormControl();
  return hasError || hasSuccess ? null : <Caption {...props} color={disabled ? 'on-disabled' : '400'} />;
}
HelperCaption.displayName = 'FormControl.Helper';

const sheet = createStyles((theme) => ({
  // Not by the view's `align`, which would make the caption fill the form, or lose its height on a phone.
  root: { alignItems: 'flex-start', paddingHorizontal: theme['unit-4'], marginTop: theme['unit-2'] },
  '--helper-position-right': { alignItems: 'flex-end' },
}));
