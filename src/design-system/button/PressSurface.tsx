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

/** Test id, name, role and state for screen readers, hit slop and the like. */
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

/** What a pressable is on a phone and in a browser alike. Use `PlatformPressable`. */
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
      // In the older form, so that a caller's role wins in whichever form it comes.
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
  // Goes with the press: a browser forgets the click of a mouse that was let go over something that is gone.
  tint: { position: 'absolute', inset: 0, opacity: 0.16, pointerEvents: 'none' },
});
