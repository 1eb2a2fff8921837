import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { Tooltip } from '@/components/kv-mobile-components/tooltips/Tooltip';
import { TooltipBodyText } from '@/components/kv-mobile-components/tooltips/tooltipParts';
import { Icon, InfoCircle } from '@/design-system';
import { captions } from './captions';

export function CrossReference({ partNumber }: { partNumber: string }) {
  const [isTooltipOpen, setTooltipOpen] = useState(false);
  return (
    <View testID="oem-part-number" style={styles.row}>
      <Text style={captions.name}>
        Cross-Reference
        <Text style={captions.value}> #{partNumber}</Text>
      </Text>
      <Tooltip
        isVisible={isTooltipOpen}
        onClose={() => setTooltipOpen(false)}
        backgroundColor="transparent"
        contentStyle={styles.bubble}
        content={
          <View style={styles.content}>
            <View style={styles.text}>
              <TooltipBodyText>
                Cross reference information is intended as a guide only and does not imply exact
                interchangeability as some differences may exist.
              </TooltipBodyText>
            </View>
            <Pressable role="button" onPress={() => setTooltipOpen(false)} style={styles.closeButton}>
              <Text style={styles.closeText}>Got it</Text>
            </Pressable>
          </View>
        }
      >
        <NativeTouchable
          onPress={() => setTooltipOpen(true)}
          style={styles.info}
          attributes={{
            accessibilityLabel: 'Cross-reference information',
            testID: 'cross-reference-tooltip-button',
            hitSlop: 16,
          }}
        >
          <Icon svg={InfoCircle} size={3} />
        </NativeTouchable>
      </Tooltip>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  info: { marginLeft: 8 },
  bubble: { paddingVertical: 12, paddingHorizontal: 16 },
  content: { flexDirection: 'row' },
  text: { flex: 1, paddingRight: 12, borderRightWidth: 1, borderRightColor: colors.gray2 },
  closeButton: { minHeight: 44, justifyContent: 'center', paddingLeft: 12 },
  closeText: { color: colors.gray7, fontSize: 12, textDecorationLine: 'underline' },
});
