import { StyleSheet, View } from 'react-native';
import { ChevronLeft, Icon, KestrovaLogo } from '@/design-system';
import { PlatformPressable } from '@/design-system/button/PlatformPressable';

interface StandaloneRewardsHeaderProps {
  /** Without it, there is no way back. */
  navigation?: { goBack: () => void };
  /** In place of going back. */
  onGoBack?: () => void;
}

const KVRewardsLogo = () => (
  <KestrovaLogo variant="rewards-full" width={170} height={40} attributes={{ 'aria-hidden': true }} />
);

export const StandaloneRewardsHeader = ({ navigation, onGoBack }: StandaloneRewardsHeaderProps) => (
  <View style={[styles.row, !navigation && styles.alone]}>
    {navigation && (
      <PlatformPressable
        onPress={onGoBack ?? (() => navigation.goBack())}
        style={styles.back}
        attributes={{ accessibilityRole: 'button', accessibilityLabel: 'Go back' }}
      >
        <Icon svg={ChevronLeft} color="accent" />
      </PlatformPressable>
    )}
    <KVRewardsLogo />
    {navigation && <View style={styles.back} />}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 16 },
  alone: { justifyContent: 'center' },
  // The arrow stands in line with the text below.
  back: { width: 44, height: 44, marginHorizontal: -10, alignItems: 'center', justifyContent: 'center' },
});
