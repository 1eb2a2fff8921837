import { Text } from '@/design-system/text/Text';
import { View } from '@/design-system/view/View';

export const TooltipNewBadge = () => (
  <View padding={[0, 8]} backgroundColor="accent" style={{ justifyContent: 'center', borderRadius: 6 }}>
    <Text size="087" weight="heavy" color="secondary">
      NEW
    </Text>
  </View>
);
