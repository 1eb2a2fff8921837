import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/design-system';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { StandaloneRewardsHeader } from './StandaloneRewardsHeader';

interface FlowScreenProps {
  navigation: { goBack: () => void };
  title: string;
  children: ReactNode;
}

/** What the screens of the flow have in common. */
export function FlowScreen({ navigation, title, children }: FlowScreenProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardAwareScrollView
      bottomOffset={150}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
    >
      <StandaloneRewardsHeader navigation={navigation} />
      <Text size="112" weight="bold" attributes={{ role: 'heading' }}>
        {title}
      </Text>
      {children}
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
