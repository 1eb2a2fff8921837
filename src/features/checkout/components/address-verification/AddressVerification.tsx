/*
 * Shows the address question in a modal above a darkened background and turns the customer's
 * choice into an `AVSActionType`. One animated value, `progress`, drives both the background and
 * the card. The overlay is mounted only while it is visible, so each opening starts with a fresh
 * animation and choice. Closing runs the animation backwards first, and only then tells the parent
 * to hide it.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Modal, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { useLayer } from '@/components/kv-mobile-components/elements/layers';
import { useAccessibilityFocus } from '@/components/kv-mobile-components/hooks/useAccessibilityFocus';
import { hasNativeDriver, isMotionReduced } from '@/platform/motion';
import { AVSActionType } from '../../state/checkoutRecords';
import { AddressModal } from './AddressModal';

interface AddressVerificationProps {
  isVisible: boolean;
  updateVisibility: (isVisible: boolean) => void;
  /** The lines of the suggested address, if there is one. */
  suggestion?: readonly string[] | null;
  /** The lines of the address that the customer has typed. */
  userWrote: readonly string[];
  isUnchecked?: boolean;
  onAddressVerificationFinish: (action: AVSActionType) => void;
}

const SLIDE_MS = 250;

/**
 * Only builds the animation, so the caller has to start it. With reduced motion the duration is 0,
 * but the callback of `start` still runs, and `leave` depends on that.
 */
const slide = (progress: Animated.Value, toValue: 0 | 1) =>
  Animated.timing(progress, {
    toValue,
    duration: isMotionReduced() ? 0 : SLIDE_MS,
    easing: Easing.inOut(Easing.ease),
    useNativeDriver: hasNativeDriver,
  });

function Overlay({
  updateVisibility,
  suggestion,
  userWrote,
  isUnchecked,
  onAddressVerificationFinish,
}: Omit<AddressVerificationProps, 'isVisible'>) {
  const { height } = useWindowDimensions();
  const [progress] = useState(() => new Animated.Value(0));
  // A guess until the card reports its real height. In a window of 800 the guess is 600, which
  // puts the top at 100. A measured height of 400 moves it to 200.
  const [cardHeight, setCardHeight] = useState((height * 3) / 4);
  // A ref changes at once, without waiting for a render, so a second press during the closing
  // animation can't send a second answer.
  const isLeaving = useRef(false);

  useEffect(() => slide(progress, 1).start(), [progress]);
  // A browser would focus the background, where a second Enter closes the question.
  const [card, focusOnCard] = useAccessibilityFocus();
  useEffect(focusOnCard, [focusOnCard]);
  useLayer(() => updateVisibility(false));

  // The answer is sent while the card still slides out. Without an action, as from a press on the
  // background, the overlay closes and no answer is sent.
  function leave(action?: AVSActionType) {
    if (isLeaving.current) return;
    isLeaving.current = true;
    slide(progress, 0).start(() => updateVisibility(false));
    if (action) onAddressVerificationFinish(action);
  }

  // The background stays clear until `progress` is 0.4, then darkens up to 0.6. At 0.7 its opacity
  // is 0.3, and the card is still 30% of the window height below its place.
  return (
    <Modal
      aria-label="Check Shipping Address"
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => updateVisibility(false)}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          styles.backdrop,
          { opacity: progress.interpolate({ inputRange: [0, 0.4, 1], outputRange: [0, 0, 0.6] }) },
        ]}
      />
      <Pressable
        testID="address-verification-sheet-background"
        accessible={false}
        tabIndex={-1}
        onPress={() => leave()}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View
        ref={card}
        style={[
          styles.layer,
          {
            top: (height - cardHeight) / 2,
            transform: [
              { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) },
            ],
          },
        ]}
      >
        <AddressModal
          suggestion={suggestion}
          userWrote={userWrote}
          isUnchecked={isUnchecked}
          onDone={(isRecommended) =>
            leave(isRecommended ? AVSActionType.USE_RECOMMENDED : AVSActionType.USE_USER_INPUT)
          }
          onCancel={() => leave(AVSActionType.CLEAR)}
          onKnownHeight={setCardHeight}
        />
      </Animated.View>
    </Modal>
  );
}

/**
 * Slides in when the customer has to confirm an address. Closing it, by the background or the back button, is no
 * answer.
 */
export const AddressVerification = ({ isVisible, ...overlay }: AddressVerificationProps) =>
  isVisible ? <Overlay {...overlay} /> : null;

/**
 * The layer spans the whole width, but the card has margins. With `box-none` the layer itself
 * takes no touches, so a press beside the card reaches the background and closes the overlay.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.darkBlack },
  layer: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
});
