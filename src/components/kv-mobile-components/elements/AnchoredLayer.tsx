import { type ReactNode, type RefObject, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { type GestureResponderEvent, Modal, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useKeyboardHeight } from '@/platform/keyboard';
import { useLayer } from './layers';

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface AnchoredLayerProps {
  anchor: RefObject<View | null>;
  backgroundColor?: string;
  /** Called for a press outside the content. */
  onPressBeside?: (event: GestureResponderEvent, anchor: Frame) => void;
  /** Called when the customer goes back. */
  onClose: () => void;
  /** Called once the layer has the focus and its content is placed. Browsers can't scroll to an item before that. */
  onShow?: () => void;
  /** Renders the content, which positions itself by the anchor's frame on the screen. */
  children: (anchor: Frame) => ReactNode;
}

const nowhere: Frame = { x: 0, y: 0, width: 0, height: 0 };

/** After this time the keyboard is closed and the page has moved back to its place. */
const SLIDE_MS = 1000;
const STEP_MS = 50;

/** Shows something over the screen that belongs to one element of it, such as a menu or a tooltip. */
export function AnchoredLayer({
  anchor,
  backgroundColor,
  onPressBeside,
  onClose,
  onShow,
  children,
}: AnchoredLayerProps) {
  const { width: windowWidth, height: windowHeight } = useWindowDimensions();
  const [frame, setFrame] = useState(nowhere);
  const keyboardHeight = useKeyboardHeight();
  const [takesKeyboardAway] = useState(keyboardHeight > 0);
  const [hasFocus, setHasFocus] = useState(false);
  const isReady = hasFocus && frame !== nowhere;
  const handleShow = useEffectEvent(() => onShow?.());
  useLayer(onClose);

  useEffect(() => {
    if (isReady) handleShow();
  }, [isReady]);

  useLayoutEffect(() => {
    // On Android, `measureInWindow` leaves out the status bar, which this layer covers too.
    const measureAnchor = () =>
      anchor.current?.measure((_x, _y, width, height, x, y) =>
        setFrame((last) => (last.y === y && last.width === width ? last : { x, y, width, height })),
      );
    measureAnchor();
    if (!takesKeyboardAway) return undefined;
    const measuring = setInterval(measureAnchor, STEP_MS);
    const end = setTimeout(clearInterval, SLIDE_MS, measuring);
    return () => {
      clearInterval(measuring);
      clearTimeout(end);
    };
  }, [anchor, windowWidth, windowHeight, takesKeyboardAway]);

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onShow={() => setHasFocus(true)}
      onRequestClose={onClose}
    >
      {/* Not focusable, so that a browser moves the focus into the content. */}
      <View
        onStartShouldSetResponder={() => true}
        onResponderRelease={(event) => onPressBeside?.(event, frame)}
        style={[StyleSheet.absoluteFill, { backgroundColor }]}
      />
      <View style={[styles.content, frame === nowhere && styles.unplaced]}>{children(frame)}</View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  content: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  unplaced: { opacity: 0 },
});
