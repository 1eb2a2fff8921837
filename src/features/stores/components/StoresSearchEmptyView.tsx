import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import type { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import SharedIcon from '@/components/kv-mobile-components/icons/SharedIcon';
import { Subtitle, Title } from '@/components/kv-mobile-components/typography';

interface StoresSearchEmptyViewProps {
  icon: KVIconList;
  title?: string;
  message: string;
  /** What can be done about it. */
  children?: ReactNode;
}

/** In place of stores. */
export const StoresSearchEmptyView = ({ icon, title, message, children }: StoresSearchEmptyViewProps) => (
  <View style={styles.root}>
    <View testID="store-empty-view" style={styles.circle}>
      <SharedIcon icon={icon} size={48} color={colors.gray5} />
    </View>
    {!!title && <Title style={styles.text}>{title}</Title>}
    <Subtitle size={2} color={colors.gray5} style={styles.text}>
      {message}
    </Subtitle>
    {children}
  </View>
);

const styles = StyleSheet.create({
  root: { alignItems: 'center', gap: 12, paddingVertical: 40, paddingHorizontal: 24 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 96,
    height: 96,
    borderRadius: 48,
    backgroundColor: colors.gray1,
  },
  text: { textAlign: 'center' },
});
