import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { PictureCircle } from '@/components/kv-mobile-components/images/PictureCircle';
import { Body } from '@/components/kv-mobile-components/typography';

export const NoServiceHistory = ({ serviceFilter }: { serviceFilter: () => ReactNode }) => (
  <View>
    {serviceFilter()}
    <View style={styles.content}>
      <PictureCircle>
        <SharedIcon icon={KVIconList.listTimer} size={64} color="#8F9196" />
      </PictureCircle>
      <Body size={2} color={colors.gray4} style={styles.text}>
        Log your vehicle’s service history to help you keep up with the condition of your vehicle and any
        recurring problems.
      </Body>
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, padding: 24 },
  text: { textAlign: 'center' },
});
