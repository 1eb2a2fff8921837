import { createContext, type ReactNode, useContext, useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardAwareScrollView } from '@/platform/keyboard';

const ScrollerContext = createContext<{ current: ScrollView | null } | undefined>(undefined);

/** Scrolls to the top when `text` changes, so that the customer sees an error above a long form. */
export function useScrollToTop(text: unknown) {
  const scroller = useContext(ScrollerContext);
  useEffect(() => scroller?.current?.scrollTo({ y: 0 }), [scroller, text]);
}

interface KeyboardAwareScreenWrapperProps {
  /** The space between the focused field and the keyboard. */
  bottomOffset?: number;
  children: ReactNode;
}

/** Keeps the focused field above the keyboard. */
export function KeyboardAwareScreenWrapper({ bottomOffset = 16, children }: KeyboardAwareScreenWrapperProps) {
  const { bottom } = useSafeAreaInsets();
  const scroller = useRef<ScrollView>(null);
  return (
    <KeyboardAwareScrollView
      ref={scroller}
      bottomOffset={bottomOffset}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
    >
      <ScrollerContext value={scroller}>{children}</ScrollerContext>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, width: '100%', maxWidth: 600, alignSelf: 'center' },
});
