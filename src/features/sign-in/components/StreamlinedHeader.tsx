import type { ComponentProps } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ChevronLeft, Icon, KestrovaLogo } from '@/design-system';

interface StreamlinedHeaderProps {
  /** Without it, there is no back button. */
  navigation?: { goBack: () => void };
  /** Called instead of `navigation.goBack`. */
  onGoBack?: () => void;
  logo?: ComponentProps<typeof KestrovaLogo>['variant'];
  style?: StyleProp<ViewStyle>;
}

/** The back button and the logo at the top of a step. */
export const StreamlinedHeader = ({ navigation, onGoBack, logo = 'full', style }: StreamlinedHeaderProps) => (
  <View style={[styles.row, style]}>
    {navigation && (
      <Pressable
        role="button"
        aria-label="Go back"
        testID="go-back-button"
        onPress={onGoBack ?? navigation.goBack}
        style={styles.side}
      >
        <Icon svg={ChevronLeft} color="accent" />
      </Pressable>
    )}
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.logo}>
      <KestrovaLogo variant={logo} width={170} height={40} style={styles.drawing} />
    </View>
    {navigation && <View style={styles.side} />}
  </View>
);

const styles = StyleSheet.create({
  // The same height without a back button, so that the logo stays in place from step to step.
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  side: { width: 44, height: 44, marginHorizontal: -10, alignItems: 'center', justifyContent: 'center' },
  // The logo overlaps the back button, and would catch presses on its edge.
  logo: { flex: 1, alignItems: 'center', pointerEvents: 'none' },
  drawing: { maxWidth: '100%' },
});
