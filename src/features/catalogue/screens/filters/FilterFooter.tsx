import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components';
import { Button } from '@/design-system/button/Button';

export const formatResultCount = (count: number): string => `${count} ${count > 1 ? 'Results' : 'Result'}`;

interface FooterButton {
  label: string;
  testID: string;
  onPress: () => void;
}

interface FilterFooterProps {
  reset?: FooterButton;
  apply: FooterButton;
}

const renderButton = ({ label, testID, onPress }: FooterButton, variant?: 'secondary') => (
  <Button
    variant={variant}
    size="large"
    style={styles.button}
    textStyle={styles.label}
    onPress={onPress}
    attributes={{ testID }}
  >
    {label}
  </Button>
);

export function FilterFooter({ reset, apply }: FilterFooterProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.footer, { paddingBottom: bottom + 24 }]}>
      {reset && renderButton(reset, 'secondary')}
      {renderButton(apply)}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    gap: 16,
    paddingTop: 24,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: colors.gray2,
    backgroundColor: colors.white,
  },
  // With more padding, a phone with large letters would break "APPLY" into two lines.
  button: { flex: 1, paddingHorizontal: 8 },
  label: { fontSize: 16 },
});
