import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Caption, MAX_FONT_SCALE } from '@/components/kv-mobile-components/typography';
import type { YmmeStep } from '../../api/identificationApi';

const steps: YmmeStep[] = ['Year', 'Make', 'Model', 'Engine'];

interface YmmeSectionBarProps {
  activeSection: YmmeStep;
  onSectionPress: (step: YmmeStep) => void;
}

export const YmmeSectionBar = ({ activeSection, onSectionPress }: YmmeSectionBarProps) => (
  <View role="tablist" style={styles.row}>
    {steps.map((step) => (
      <Pressable
        key={step}
        role="tab"
        aria-label={step}
        aria-selected={step === activeSection}
        onPress={() => onSectionPress(step)}
        style={styles.tab}
      >
        <Caption
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          color={step === activeSection ? colors.darkBlack : colors.gray4}
          style={styles.label}
        >
          {step}
        </Caption>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 16 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 48 },
  label: { fontSize: 14, lineHeight: 21 },
});
