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
  /** The element that the tooltip explains. */
  children?: ReactNode;
  content?: ReactNode;
  /** Set if the parent controls the tooltip. Otherwise, the tooltip keeps its own state. */
  isVisible?: boolean;
  /** Called when the tooltip should open or close. Its own state doesn't change then. */
  setToolTipVisibility?: (isVisible: boolean) => void;
  contentStyle?: StyleProp<ViewStyle>;
  childrenWrapperStyle?: StyleProp<ViewStyle>;
  /** The side of the anchor on which the bubble opens, if there is room. */
  placement?: 'top' | 'bottom';
  /** Moves the bubble down by this distance, or up if it is negative. */
  topAdjustment?: number;
  /** The color of the layer that covers the screen while the tooltip is open. */
  backgroundColor?: string;
  closeOnBackgroundInteraction?: boolean;
  closeOnContentInteraction?: boolean;
  closeOnChildInteraction?: boolean;
  onClose?: () => void;
}

const isInside = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent, { x, y, width, height }: Frame) =>
  pageX >= x && pageX <= x + width && pageY >= y && pageY <= y + height;

/** A bubble that explains an element and points at it. Buttons inside either of them toggle it with `TooltipContext`. */
export function Tooltip({
  children,
  content,
  isVisible: controlledVisibility,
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
  const [ownVisibility, setOwnVisibility] = useState(false);
  const isWaitingForKeyboard = useRef(false);
  const setVisible = setToolTipVisibility ?? setOwnVisibility;

  const control = useMemo(
    () => ({
      toggleToolTip: (isVisible: boolean) => {
        // The tooltip opens after the keyboard has closed. Otherwise, the keyboard would cover it or move the anchor.
        if (isVisible && Keyboard.isVisible()) isWaitingForKeyboard.current = true;
        else setVisible(isVisible);
      },
    }),
    [setVisible],
  );
  const onKeyboardHide = useEffectEvent(() => {
    if (isWaitingForKeyboard.current) setVisible(true);
    isWaitingForKeyboard.current = false;
  });
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => onKeyboardHide());
    return () => subscription.remove();
  }, []);

  const close = onClose ?? (() => control.toggleToolTip(false));

  return (
    <TooltipContext value={control}>
      <View
        ref={anchor}
        collapsable={false}
        // Only stores the position of the press. The arrow points there, because the anchor may be as wide as the screen.
        onStartShouldSetResponderCapture={({ nativeEvent }) => {
          pressedX.current = nativeEvent.pageX;
          return false;
        }}
        style={[styles.anchor, childrenWrapperStyle]}
      >
        {children}
      </View>
      {(controlledVisibility ?? ownVisibility) && (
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
