import { StyleSheet, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { colors } from '@/components/kv-mobile-components';
import { Caption, MAX_FONT_SCALE } from '@/components/kv-mobile-components/typography';
import type { SectionTitle } from '../state/sections';
import { useYMMEConfig } from '../state/useYMMEConfig';
import { Tab } from './Tab';
import { Tabs } from './Tabs';

interface YmmeSectionBarProps {
  activeSection: SectionTitle;
  onSectionPress: (section: SectionTitle) => void;
  vehicleType: string;
}

/** Shows the current step. Only the previous steps can be pressed. */
export function YmmeSectionBar({ activeSection, onSectionPress, vehicleType }: YmmeSectionBarProps) {
  const { ymmeSections, isSectionOptional } = useYMMEConfig({ vehicleType });
  const activeIndex = ymmeSections.indexOf(activeSection);

  const label = (section: SectionTitle) => (
    <View style={styles.label}>
      {isSectionOptional(section) && (
        <Caption
          numberOfLines={1}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          color={colors.gray4}
          style={styles.optional}
        >
          Optional
        </Caption>
      )}
      <Caption
        numberOfLines={1}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        bold={section === activeSection}
        style={styles.section}
      >
        {section}
      </Caption>
    </View>
  );

  return (
    <Animated.View layout={LinearTransition}>
      <Tabs activeSectionIndex={activeIndex}>
        {ymmeSections.map((section, index) => (
          <Tab
            key={section}
            label={label(section)}
            accessibilityLabel={section}
            selected={index === activeIndex}
            disabled={index > activeIndex}
            onPress={() => onSectionPress(section)}
          />
        ))}
      </Tabs>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  label: { alignItems: 'center' },
  optional: { position: 'absolute', top: 3, fontSize: 10, lineHeight: 12 },
  section: { marginVertical: 15, fontSize: 14, lineHeight: 21 },
});
