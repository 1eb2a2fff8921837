import { useContext } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '@/design-system/text/Text';
import { colors } from '../colors/colors';
import { TooltipContext } from './TooltipContext';

/** Stands at the end of the body, behind a thin line, and closes the surrounding tooltip. */
export function ToolTipGotItLink() {
  const tooltip = useContext(TooltipContext);
  return (
    <View style={styles.root}>
      <TouchableOpacity
        accessibilityRole="button"
        hitSlop={12}
        onPress={() => tooltip?.toggleToolTip(false)}
        style={styles.link}
      >
        <Text size="075" decoration="underline" style={styles.text}>
          Got it
        </Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { justifyContent: 'center', marginLeft: 16, borderLeftWidth: 1, borderLeftColor: colors.gray8 },
  link: { paddingLeft: 16 },
  text: { lineHeight: 20, color: colors.gray7 },
});
