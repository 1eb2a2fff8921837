/*
 * Lets the customer choose between a recommended address and the typed one, or go back to change
 * it. The choice is kept here until the main button hands it to `onDone`, so switching between the
 * two rows has no effect outside. Without a suggestion, the card shows only the typed address and
 * a sentence that explains the doubt.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system';
import { RadioButtonItem } from './RadioButtonItem';

interface AddressModalProps {
  /** The lines of the recommended address. Missing if there is none. */
  suggestion?: readonly string[] | null;
  userWrote: readonly string[];
  /** The address verification failed. */
  isUnchecked?: boolean;
  /**
   * Without a suggestion this is called with false, because the row that sets the choice to true
   * isn't rendered.
   */
  onDone: (isRecommended: boolean) => void;
  onCancel: () => void;
  /**
   * Gets the height after layout, so it is already limited by `maxHeight`. The parent uses it to
   * centre the card.
   */
  onKnownHeight?: (height: number) => void;
}

/** Asks the customer to confirm the address. Scrolls if large text doesn't fit into the window. */
export function AddressModal({
  suggestion,
  userWrote,
  isUnchecked,
  onDone,
  onCancel,
  onKnownHeight,
}: AddressModalProps) {
  const { height } = useWindowDimensions();
  // An empty array counts as no suggestion, just like null.
  const hasSuggestion = !!suggestion?.length;
  const doubt = isUnchecked
    ? "We couldn't check the address you entered"
    : 'We could not find a match for the adddress you entered';
  // The recommended address is preselected. This value is read on the first render only, so the
  // suggestion has to be known when the card mounts.
  const [isRecommended, setIsRecommended] = useState(hasSuggestion);
  return (
    <ScrollView
      role="radiogroup"
      onLayout={({ nativeEvent }) => onKnownHeight?.(nativeEvent.layout.height)}
      // A field of the form may still have the focus. Without this, the first press only closes the keyboard.
      keyboardShouldPersistTaps="handled"
      style={[styles.card, { maxHeight: height - 2 * MARGIN }]}
      contentContainerStyle={styles.content}
    >
      <Title size={3} role="heading" style={styles.centred}>
        Check Shipping Address
      </Title>
      <Body style={styles.centred}>
        {hasSuggestion ? 'We recommend using this address for the fastest delivery' : doubt}
      </Body>
      <View style={styles.line} />
      {hasSuggestion && (
        <>
          <View testID="checkout-radiobutton-recommended">
            <RadioButtonItem
              title="We Recommend"
              subtitles={suggestion}
              isSelected={isRecommended}
              onPress={() => setIsRecommended(true)}
            />
          </View>
          <View style={styles.line} />
        </>
      )}
      <View testID="checkout-radiobutton-user">
        <RadioButtonItem
          title="You Wrote"
          subtitles={userWrote}
          isSelected={!isRecommended}
          selectable={hasSuggestion}
          onPress={() => setIsRecommended(false)}
        />
      </View>
      <Button
        size="large"
        onPress={() => onDone(isRecommended)}
        attributes={{ testID: 'checkout-address-modal-done-button' }}
      >
        {hasSuggestion ? 'DONE' : 'KEEP THIS ADDRESS'}
      </Button>
      <TouchableOpacity
        accessibilityRole="button"
        testID="checkout-address-modal-cancel-button"
        onPress={onCancel}
        style={styles.cancel}
      >
        <Body underline color={colors.gray5}>
          Use a Different Address
        </Body>
      </TouchableOpacity>
    </ScrollView>
  );
}

/**
 * In a window with a height of 800, the card gets at most 800 - 2 * 36 = 728 and scrolls beyond
 * that. The constant must stand above `styles`, which reads it while the module loads.
 */
const MARGIN = 36;

/**
 * A ScrollView grows into free space by default. With `flexGrow: 0` the card is only as high as
 * its content.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 0, marginHorizontal: MARGIN, borderRadius: 8, backgroundColor: colors.white },
  content: { gap: 16, padding: 16, paddingBottom: 8 },
  centred: { textAlign: 'center' },
  line: { height: 1, backgroundColor: colors.gray1 },
  cancel: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
});
