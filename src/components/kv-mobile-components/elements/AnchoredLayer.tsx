import { type ReactNode, type RefObject, useLayoutEffect, useState } from 'react';
import { type GestureResponderEvent, Modal, StyleSheet, useWindowDimensions, View } from 'react-native';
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
  /** The customer pressed beside the content. */
  onPressBeside?: (event: GestureResponderEvent, anchor: Frame) => void;
  /** The customer went back. */
  onClose: () => void;
  /** The layer is there, and the focus in it. */
  onShow?: () => void;
  /** Draws the content, which places itself by the frame of the anchor on the screen. */
  children: (anchor: Frame) => ReactNode;
}

const nowhere: Frame = { x: 0, y: 0, width: 0, height: 0 };

/** Covers the screen with something that belongs to one element of it, such as a menu or a tooltip. */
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
  useLayer(onClose);

  // Not `measureInWindow`: on Android that leaves out the status bar, which this layer covers as well.
  useLayoutEffect(() => {
    anchor.current?.measure((_x, _y, width, height, x, y) => setFrame({ x, y, width, height }));
  }, [anchor, windowWidth, windowHeight]);

  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onShow={onShow} onRequestClose={onClose}>
      {/* Nothing that could take the focus, so that a browser gives it to the content. */}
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
