import { createContext, type ReactNode, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  Keyboard,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '../colors/colors';
import { AnchoredLayer, type Frame } from '../elements/AnchoredLayer';
import { TooltipBubble } from './TooltipBubble';

interface TooltipControl {
  /** True opens the surrounding tooltip, false closes it. */
  toggleToolTip: (isVisible: boolean) => void;
}

/** Null outside any tooltip. */
export const TooltipContext = createContext<TooltipControl | null>(null);

interface TooltipProps {
  /** The anchor, which stays in its place in the screen. */
  children?: ReactNode;
  content?: ReactNode;
  /** Without it the tooltip decides by itself. */
  isVisible?: boolean;
  /** Is told every wish to open or close, in place of the tooltip's own state. */
  setToolTipVisibility?: (isVisible: boolean) => void;
  contentStyle?: StyleProp<ViewStyle>;
  childrenWrapperStyle?: StyleProp<ViewStyle>;
  /** The side of the anchor on which the bubble opens, if there is room. */
  placement?: 'top' | 'bottom';
  /** Moves the bubble down; a negative one moves it up. */
  topAdjustment?: number;
  /** Of the layer over the screen. */
  backgroundColor?: string;
  closeOnBackgroundInteraction?: boolean;
  closeOnContentInteraction?: boolean;
  closeOnChildInteraction?: boolean;
  onClose?: () => void;
}

const isInside = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent, { x, y, width, height }: Frame) =>
  pageX >= x && pageX <= x + width && pageY >= y && pageY <= y + height;

/** A bubble that points at its anchor and explains it. What is inside opens and closes it by `TooltipContext`. */
export function Tooltip({
  children,
  content,
  isVisible: ownersChoice,
  setToolTipVisibility,
  contentStyle,
  childrenWrapperStyle,
  placement = 'top',
  topAdjustment,
  backgroundColor = 'rgba(0, 0, 0, 0.5)',
  closeOnBackgroundInteraction = true,
  closeOnContentInteraction = true,
  closeOnChildInteraction = true,
  onClose,
}: TooltipProps) {
  const anchor = useRef<View>(null);
  const pressedX = useRef<number>(undefined);
  const [ownChoice, setOwnChoice] = useState(false);
  const isHeld = useRef(false);
  const setVisible = setToolTipVisibility ?? setOwnChoice;

  const control = useMemo(
    () => ({
      toggleToolTip: (isVisible: boolean) => {
        // The keyboard would cover the bubble or move its anchor away.
        if (isVisible && Keyboard.isVisible()) isHeld.current = true;
        else setVisible(isVisible);
      },
    }),
    [setVisible],
  );
  const openHeld = useEffectEvent(() => {
    if (isHeld.current) setVisible(true);
    isHeld.current = false;
  });
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => openHeld());
    return () => subscription.remove();
  }, []);

  const close = onClose ?? (() => control.toggleToolTip(false));

  return (
    <TooltipContext value={control}>
      <View
        ref={anchor}
        collapsable={false}
        // Only stores the position, so that the arrow points at it: the anchor may be as wide as the screen.
        onStartShouldSetResponderCapture={({ nativeEvent }) => {
          pressedX.current = nativeEvent.pageX;
          return false;
        }}
        style={[styles.anchor, childrenWrapperStyle]}
      >
        {children}
      </View>
      {(ownersChoice ?? ownChoice) && (
        <AnchoredLayer
          anchor={anchor}
          backgroundColor={backgroundColor}
          onClose={close}
          onPressBeside={(event, frame) => {
            if (isInside(event, frame) ? closeOnChildInteraction : closeOnBackgroundInteraction) close();
          }}
        >
          {(frame) => (
            <TooltipBubble
              anchor={frame}
              pointAtX={pressedX.current}
              placement={placement}
              topAdjustment={topAdjustment}
              onPress={closeOnContentInteraction ? close : undefined}
              style={contentStyle}
            >
              {content}
            </TooltipBubble>
          )}
        </AnchoredLayer>
      )}
    </TooltipContext>
  );
}

const styles = StyleSheet.create({ anchor: { backgroundColor: colors.white } });
