/*
 * Tells customers where to find their rewards id, and offers the support number as a bold link
 * within the sentence.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Text, View } from '@/design-system';
import { SupportNumberLink } from './SupportNumberLink';

export const RewardsIDSupport = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <Text variant="small-body">
      You can find your ID at the bottom of your Kestrova emails, or call{' '}
      <SupportNumberLink style={{ fontWeight: '700' }} />.
    </Text>
  </View>
);
