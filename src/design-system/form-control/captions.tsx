import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Text } from '../text/Text';
import { createStyles, useStyles } from '../theme/styles';
import type { ColorRole } from '../theme/theme';
import { View } from '../view/View';
import { useFormControl } from './useFormControl';

interface CaptionProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  helperPosition?: 'left' | 'right';
}

function Caption({ children, style, helperPosition, color }: CaptionProps & { color: ColorRole }) {
  const styles = useStyles(sheet);
  return (
    <View
      style={[styles.root, helperPosition === 'right' && styles['--helper-position-right'], style]}
      attributes={{ testID: 'qz-formcontrol' }}
    >
      <Text variant="small-body" color={color}>
        {children}
      </Text>
    </View>
  );
}

export function ErrorCaption(props: CaptionProps) {
  const { hasError } = useFormControl();
  return hasError ? <Caption {...props} color="error" /> : null;
}
ErrorCaption.displayName = 'FormControl.Error';

export function SuccessCaption(props: CaptionProps) {
  const { hasSuccess } = useFormControl();
  return hasSuccess ? <Caption {...props} color="success" /> : null;
}
SuccessCaption.displayName = 'FormControl.Success';

export function HelperCaption(props: CaptionProps) {
  const { hasError, hasSuccess, disabled } = useFormControl();
  return hasError || hasSuccess ? null : <Caption {...props} color={disabled ? 'on-disabled' : '400'} />;
}
HelperCaption.displayName = 'FormControl.Helper';

const sheet = createStyles((theme) => ({
  // Not through the view's own `align`: it would make the caption fill the form, or on a phone lose its height.
  root: { alignItems: 'flex-start', paddingHorizontal: theme['unit-4'], marginTop: theme['unit-2'] },
  '--helper-position-right': { alignItems: 'flex-end' },
}));
