import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system';

interface FormButtonsProps {
  onCancel: () => void;
  submitLabel: string;
  submitHint?: string;
  onSubmit: () => void;
  isBusy: boolean;
  isDisabled?: boolean;
}

export const FormButtons = ({
  onCancel,
  submitLabel,
  submitHint,
  onSubmit,
  isBusy,
  isDisabled = false,
}: FormButtonsProps) => (
  <View style={styles.row}>
    <Button variant="secondary" onPress={onCancel} style={styles.half}>
      Cancel
    </Button>
    <Button
      onPress={onSubmit}
      loading={isBusy}
      disabled={isDisabled}
      style={styles.half}
      attributes={{ accessibilityHint: submitHint }}
    >
      {submitLabel}
    </Button>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
