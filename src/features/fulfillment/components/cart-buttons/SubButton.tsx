/*
 * One press area of a quantity control, which stretches to the height of its row and centres its
 * icon. Props it doesn't use itself, such as testID and the accessibility label, go on to the
 * touchable as attributes.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import type { PressableAttributes } from '@/design-system/button/PressSurface';

type SubButtonProps = PressableAttributes & {
  onPress: () => void;
  disabled?: boolean;
  children: ReactNode;
};

/** The "-" or the "+" of a quantity control. */
export const SubButton = ({ onPress, disabled, children, ...attributes }: SubButtonProps) => (
  <NativeTouchable onPress={onPress} disabled={disabled} style={styles.button} attributes={attributes}>
    {children}
  </NativeTouchable>
);

const styles = StyleSheet.create({
  button: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
});
