import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Text } from '@/design-system/text/Text';
import { colors } from '../colors/colors';

export const TooltipBodyText = (props: ComponentProps<typeof Text>) => (
  <View style={{ flexShrink: 1 }}>
    <Text size="075" style={{ color: colors.gray7 }} {...props} />
  </View>
);
