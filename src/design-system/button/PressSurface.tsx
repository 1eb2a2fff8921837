import type { ReactNode, Ref } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { Theme } from '../theme/theme';

/** Test id, accessibility props, hit slop and similar. */
export type PressableAttributes = Omit<PressableProps, 'children' | 'disabled' | 'onPress' | 'style'>;

export interface PlatformPressableProps {
  onPress?: () => void;
  disabled?: boolean;
  /** Tints the surface while it is pressed. */
  pressColor?: Theme['color-primary'];
  style?: StyleProp<ViewStyle>;
  attributes?: PressableAttributes;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** The common part of a pressable on phones and in browsers. Use `PlatformPressable` instead. */
export function PressSurface({
  onPress,
  disabled = false,
  pressColor,
  style,
  attributes,
  children,
  ref,
}: PlatformPressableProps) {
  return (
    <Pressable
      ref={ref}
      // Not `role`, so that the caller's role takes precedence in either form.
      accessibilityRole="button"
      {...attributes}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={style}
    >
      {({ pressed }) => (
        <>
          {pressed && pressColor && (
            <View
              style={[
                styles.tint,
                { backgroundColor: pressColor, borderRadius: StyleSheet.flatten(style)?.borderRadius },
              ]}
            />
          )}
          {children}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // The tint disappears with the press. If it got the mouse events, a browser would send no click.
  tint: { position: 'absolute', inset: 0, opacity: 0.16, pointerEvents: 'none' },
});
