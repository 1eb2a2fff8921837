import { StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Barcode, Button } from '@/design-system';
import { FloatingContainer } from '../../components/picker/FloatingContainer';
import { scanVinInstead } from '../../components/picker/scanVinInstead';
import type { PickerNavigation } from '../../state/useFinishPicking';

interface VinButtonProps {
  navigation: PickerNavigation;
  isVisible: boolean;
  distanceFromBottom: number;
}

export const VinButton = ({ navigation, isVisible, distanceFromBottom }: VinButtonProps) => (
  <FloatingContainer
    isVisible={isVisible}
    distanceFromBottom={distanceFromBottom}
    slideBy={distanceFromBottom * 3}
    duration={300}
  >
    <Button
      size="small"
      startIcon={Barcode}
      iconColor="on-primary"
      onPress={() => scanVinInstead(navigation)}
      style={styles.button}
      textStyle={styles.text}
      attributes={{ accessibilityLabel: 'Scan Your Vin', accessibilityRole: 'button' }}
    >
      Scan VIN
    </Button>
  </FloatingContainer>
);

const styles = StyleSheet.create({
  button: { borderRadius: 22, backgroundColor: colors.gray6 },
  text: { fontSize: 16, textTransform: 'none' },
});
