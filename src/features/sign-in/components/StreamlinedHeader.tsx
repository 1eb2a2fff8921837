import type { ComponentProps } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ChevronLeft, Icon, KestrovaLogo } from '@/design-system';

interface StreamlinedHeaderProps {
  /** Without it there is no way back, only the logo. */
  navigation?: { goBack: () => void };
  /** Instead of going back one step. */
  onGoBack?: () => void;
  logo?: ComponentProps<typeof KestrovaLogo>['variant'];
  style?: StyleProp<ViewStyle>;
}

/** The top of a step. */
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
  // As high without the way back: the logo stays where it is from step to step.
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  side: { width: 44, height: 44, marginHorizontal: -10, alignItems: 'center', justifyContent: 'center' },
  // It reaches over the way back, which would lose its right edge.
  logo: { flex: 1, alignItems: 'center', pointerEvents: 'none' },
  drawing: { maxWidth: '100%' },
});
