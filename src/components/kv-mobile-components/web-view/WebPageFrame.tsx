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
  /** Also for the way back, wherever the customer has gone to from the page. */
  onClose: () => void;
  children: ReactNode;
}

/** A screen with a web page. A phone's page knows neither of the system's bar nor of the keyboard, so it ends above them. */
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
