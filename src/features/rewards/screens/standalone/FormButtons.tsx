import { Button, View } from '@/design-system';

interface FormButtonsProps {
  onCancel: () => void;
  submitLabel: string;
  submitHint?: string;
  onSubmit: () => void;
  isBusy: boolean;
  isDisabled?: boolean;
}

const half = { flex: 1 };

export const FormButtons = ({
  onCancel,
  submitLabel,
  submitHint,
  onSubmit,
  isBusy,
  isDisabled = false,
}: FormButtonsProps) => (
  <View direction="row" gap={3}>
    <Button variant="secondary" onPress={onCancel} style={half}>
      Cancel
    </Button>
    <Button
      onPress={onSubmit}
      loading={isBusy}
      disabled={isDisabled}
      style={half}
      attributes={{ accessibilityHint: submitHint }}
    >
      {submitLabel}
    </Button>
  </View>
);
