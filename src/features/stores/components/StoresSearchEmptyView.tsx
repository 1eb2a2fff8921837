import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import type { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import SharedIcon from '@/components/kv-mobile-components/icons/SharedIcon';
import { PictureCircle } from '@/components/kv-mobile-components/images/PictureCircle';
import { Subtitle, Title } from '@/components/kv-mobile-components/typography';
import { announce } from '@/platform/screen-reader';

interface StoresSearchEmptyViewProps {
  icon: KVIconList;
  title?: string;
  message: string;
  /** What can be done about it. */
  children?: ReactNode;
}

/** In place of stores. */
export function StoresSearchEmptyView({ icon, title, message, children }: StoresSearchEmptyViewProps) {
  useEffect(() => {
    if (title) announce(`${title} ${message}`);
  }, [title, message]);
  return (
    <View style={styles.root}>
      <PictureCircle testID="store-empty-view">
        <SharedIcon icon={icon} size={64} color={colors.gray6} />
      </PictureCircle>
      {!!title && <Title style={styles.text}>{title}</Title>}
      <Subtitle size={2} color={colors.gray5} style={styles.text}>
        {message}
      </Subtitle>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { alignItems: 'center', gap: 16, padding: 32 },
  text: { textAlign: 'center' },
});
