import { type ComponentProps, type ReactNode, useContext } from 'react';
import { Keyboard, StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '@/design-system/text/Text';
import { View } from '@/design-system/view/View';
import { colors } from '../colors/colors';
import { TooltipContext } from './Tooltip';

/** Opens the surrounding tooltip. If the keyboard is open, the press only closes the keyboard, like a press elsewhere. */
export function TooltipTrigger({ children }: { children?: ReactNode }) {
  const tooltip = useContext(TooltipContext);
  return (
    <TouchableOpacity
      testID="tooltip-trigger"
      accessibilityRole="button"
      onPress={() => (Keyboard.isVisible() ? Keyboard.dismiss() : tooltip?.toggleToolTip(true))}
      style={styles.trigger}
    >
      {children}
    </TouchableOpacity>
  );
}

export const TooltipTitleContainer = ({ children }: { children?: ReactNode }) => (
  <View direction="row" gap={2} style={{ marginBottom: 8 }}>
    {children}
  </View>
);

export const TooltipTitle = ({ children }: { children?: ReactNode }) => (
  <Text fontFamily="headline" size="112" weight="bold" style={{ lineHeight: 24 }}>
    {children}
  </Text>
);

export const TooltipNewBadge = () => (
  <View padding={[0, 8]} backgroundColor="accent" style={{ justifyContent: 'center', borderRadius: 6 }}>
    <Text size="087" weight="heavy" color="secondary">
      NEW
    </Text>
  </View>
);

export const TooltipBodyContainer = ({ children }: { children?: ReactNode }) => (
  <View direction="row">{children}</View>
);

export const TooltipBodyText = (props: ComponentProps<typeof Text>) => (
  <View style={{ flexShrink: 1 }}>
    <Text size="075" style={{ color: colors.gray7 }} {...props} />
  </View>
);

/** A link at the end of the body, after a thin line. It closes the surrounding tooltip. */
export function ToolTipGotItLink() {
  const tooltip = useContext(TooltipContext);
  return (
    <View style={styles.withLine}>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => tooltip?.toggleToolTip(false)}
        style={styles.link}
      >
        <Text size="075" decoration="underline" style={styles.linkText}>
          Got it
        </Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  withLine: { justifyContent: 'center', marginLeft: 16, borderLeftWidth: 1, borderLeftColor: colors.gray8 },
  // The touch area of both is 44 points high, but they only take the space of one line.
  trigger: { marginVertical: -12, paddingVertical: 12 },
  link: { marginVertical: -12, paddingVertical: 12, marginRight: -12, paddingRight: 12, paddingLeft: 16 },
  linkText: { lineHeight: 20, color: colors.gray7 },
});
