import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackListener } from '@/platform/back/useBackListener';
import { useKeyboardHeight } from '@/platform/keyboard';
import { colors } from '../colors/colors';
import { KVIconList } from '../icons/KVIconList';
import { ModalToolbar } from '../modal/ModalToolbar';

interface WebPageFrameProps {
  closeLabel?: string;
  /** Also called on Back, even if the customer has followed links in the page. */
  onClose: () => void;
  children: ReactNode;
}

/**
 * A screen with a web page. On a phone, web views ignore the navigation bar and the keyboard, so the page ends above
 * them.
 */
export function WebPageFrame({ closeLabel, onClose, children }: WebPageFrameProps) {
  const { top, bottom } = useSafeAreaInsets();
  const paddingBottom = Math.max(bottom || 16, useKeyboardHeight());
  useBackListener(onClose, useIsFocused());

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom }]}>
      <ModalToolbar
        backIcon={KVIconList.closeAndroid}
        backButtonAccessibilityLabel={closeLabel}
        onBack={onClose}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
