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
  // 44 to press, one line to see.
  link: { marginVertical: -12, paddingVertical: 12, marginRight: -12, paddingRight: 12, paddingLeft: 16 },
  text: { lineHeight: 20, color: colors.gray7 },
});
