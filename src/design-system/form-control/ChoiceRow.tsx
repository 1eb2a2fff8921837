import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';
import { PlatformPressable } from '../button/PlatformPressable';
import type { PressableAttributes } from '../button/PressSurface';
import { createStyles, useStyles } from '../theme/styles';

export interface ChoiceRowProps {
  /** A text, or an element that is rendered unchanged. */
  label?: ReactNode;
  /** Screen readers read this instead of the label. */
  ariaLabel?: string;
  style?: StyleProp<ViewStyle>;
  attributes?: PressableAttributes;
}

interface ChoiceRowState {
  role: 'checkbox' | 'radio';
  checked: boolean;
  disabled: boolean;
  onPress: () => void;
  /** The box of a checkbox, or the ring of a radio button. */
  children: ReactNode;
}

/** A checkbox or radio button with its label, pressed as one. */
export function ChoiceRow({
  label,
  ariaLabel,
  style,
  attributes,
  role,
  checked,
  disabled,
  onPress,
  children,
}: ChoiceRowProps & ChoiceRowState) {
  const styles = useStyles(sheet);
  const text = typeof label === 'string' ? label : '';

  return (
    <PlatformPressable
      onPress={ignoreDoubleTap(onPress)}
      disabled={disabled}
      style={[styles.root, style]}
      attributes={{
        testID: `qz-${role}`,
        hitSlop: { top: 10, bottom: 10 },
        ...attributes,
        role,
        'aria-checked': checked,
        'aria-label': ariaLabel || text,
      }}
    >
      <View style={styles.mark}>{children}</View>
      <View style={styles.label}>
        {text ? <Text style={[styles.text, disabled && styles['--disabled']]}>{text}</Text> : label}
      </View>
    </PlatformPressable>
  );
}

const sheet = createStyles((theme) => ({
  root: { flexDirection: 'row', marginVertical: theme['unit-2'] },
  mark: { alignItems: 'center', justifyContent: 'center', marginRight: theme['unit-4'] },
  label: {
    flexShrink: 1,
    alignItems: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: theme['unit-1'],
  },
  text: { color: theme['color-primary'] },
  '--disabled': { color: theme['color-on-disabled'] },
}));
