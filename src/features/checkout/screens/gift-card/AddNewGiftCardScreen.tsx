/*
 * Collects a card number and pin, checks them locally and hands them to the callback from the
 * route, with a captcha token if one is enforced. Success closes the screen, while a failure shows
 * an alert and keeps the entries. Cards already applied are listed below the fields and can be
 * removed through a second callback. One busy flag covers the submission and blocks removals
 * meanwhile.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, FloatingLabelTextField } from '@/components/kv-mobile-components';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { BottomPanel } from '@/components/kv-mobile-components/modal/BottomPanel';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { isOnlyNumber } from '@/components/kv-mobile-components/utilities/validators';
import { useCaptcha } from '@/core/captcha/useCaptcha';
import { getRecaptchaEnforcedForGiftMerchEnabled } from '@/core/configuration/globalConfig';
import { CustomerError, getErrorText } from '@/core/http/serviceErrors';
import { useAppSelector } from '@/core/store/hooks';
import { Button } from '@/design-system/button/Button';
import { leaveScreen } from '@/navigation/leaveScreen';
import type { RootRoutes } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { preventScreenshots } from '@/platform/screenshots';
import { AppliedCards } from './AppliedCards';

/**
 * An empty string means valid here and in validatePin, so the result can be used directly as the
 * error message.
 */
const validateNumber = (text: string) => (isOnlyNumber(text) ? '' : 'Please enter a valid card number');
/**
 * The pin must be exactly four digits. It stays a string, so "0123" passes and keeps its leading
 * zero, while "123" fails.
 */
const validatePin = (text: string) => (/^\d{4}$/.test(text) ? '' : 'Please enter a valid pin number');

/**
 * A count of 1 gives "1 gift card and/or merchandise credit", and 3 gives both nouns in the
 * plural. With 0 the sentence about the limit is left out.
 */
function getExplanation(count: number) {
  const cards = count > 1 ? 's' : '';
  const limit = ` *Maximum total of ${count} gift card${cards} and/or merchandise credit${cards} per order.`;
  return `Enter a valid gift card or merchandise credit below.${count > 0 ? limit : ''}`;
}

/** Adds gift cards and merchandise credits to the order, and removes them. */
export function AddNewGiftCardScreen({ route, navigation }: StackScreenProps<RootRoutes, 'AddNewGiftCard'>) {
  // Contract of onSubmit: it resolves to undefined on success, and to the failure otherwise. Any
  // other value, even an empty string, counts as a failure.
  const { giftCards, maxAllowedCardCount, onSubmit, onRemove } = route.params;
  const { top } = useSafeAreaInsets();
  const isCaptchaEnforced = useAppSelector(getRecaptchaEnforcedForGiftMerchEnabled);
  const [cardNumber, setCardNumber] = useState('');
  const [pin, setPin] = useState('');
  // Holds the result of the last submit. Typing clears it field by field.
  const [errors, setErrors] = useState({ cardNumber: '', pin: '' });
  const [runOne, isBusy] = useOneAtATime();
  const { captcha, sendWithCaptcha } = useCaptcha();
  const pinInput = useRef<TextInput>(null);
  const isEntered = !!cardNumber || !!pin;
  // Screenshots are blocked as long as either field has text. The dependency is a boolean, so
  // further typing doesn't restart the effect, and the value returned by preventScreenshots is the
  // cleanup once both fields are empty or the screen unmounts.
  useEffect(() => (isEntered ? preventScreenshots() : undefined), [isEntered]);

  async function addCard() {
    try {
      // A falsy result means that the card was not sent. The screen then stays open with its
      // entries and shows no alert.
      const isSent = await sendWithCaptcha(!!isCaptchaEnforced, async (token) => {
        const failure = await onSubmit({ cardNumber, pin, captcha: token });
        // Turns the returned failure into an exception, so that it skips leaveScreen and ends in
        // the same alert as a thrown error.
        if (failure !== undefined) throw new CustomerError(failure);
      });
      if (isSent) leaveScreen(navigation);
    } catch (error) {
      showAlert('Kestrova', getErrorText(error, 'Something went wrong'));
    }
  }

  function submit() {
    // Both fields are checked before the return below, so two mistakes show two messages at once.
    const newErrors = { cardNumber: validateNumber(cardNumber), pin: validatePin(pin) };
    setErrors(newErrors);
    if (newErrors.cardNumber || newErrors.pin) return;
    // Reached only with valid input, so a rejected entry doesn't occupy the guard or start a
    // captcha.
    void runOne(addCard);
  }

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <ModalToolbar onClose={navigation.goBack} shouldDisplayShadow={false} />
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        <Title size={3} bold role="heading">
          Enter Gift Card or Merchandise Credit
        </Title>
        <Body size={2} style={styles.explanation}>
          {getExplanation(maxAllowedCardCount)}
        </Body>
        <FloatingLabelTextField
          label="Card Number"
          testID="cardNumberFloatingLabelTextField"
          type="numeric"
          maxLength={16}
          value={cardNumber}
          onChangeText={(text) => {
            setCardNumber(text);
            // The updater form keeps the pin's message and removes the one for the number just
            // edited.
            setErrors((others) => ({ ...others, cardNumber: '' }));
          }}
          errorMessage={errors.cardNumber}
          validation={validateNumber}
          autoFocus={giftCards.length === 0}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => pinInput.current?.focus()}
          style={styles.field}
        />
        <FloatingLabelTextField
          ref={pinInput}
          label="Pin"
          testID="pinFloatingLabelTextField"
          type="numeric"
          maxLength={4}
          value={pin}
          onChangeText={(text) => {
            setPin(text);
            // The same for the pin: a message under the card number stays until that field is
            // edited.
            setErrors((others) => ({ ...others, pin: '' }));
          }}
          errorMessage={errors.pin}
          validation={validatePin}
          returnKeyType="done"
          style={styles.field}
        />
        {captcha}
        {giftCards.length > 0 && (
          <View style={styles.applied}>
            <AppliedCards
              giftCards={giftCards}
              onRemove={(card) => {
                // While a card is being added, a tap on remove does nothing, so the two changes to
                // the order don't overlap.
                if (isBusy) return;
                // The screen goes back before the callback runs, so the removal continues with the
                // owner of onRemove and not here.
                navigation.goBack();
                onRemove(card);
              }}
            />
          </View>
        )}
      </KeyboardAwareScrollView>
      <BottomPanel>
        <Button
          size="large"
          disabled={!cardNumber || !pin}
          loading={isBusy}
          onPress={submit}
          textStyle={styles.apply}
        >
          APPLY
        </Button>
      </BottomPanel>
    </View>
  );
}

/**
 * The scroll view takes the free height, which keeps the panel with the APPLY button at the
 * bottom.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  scroll: { flex: 1 },
  content: { paddingTop: 24, paddingHorizontal: 16, paddingBottom: 24 },
  explanation: { marginTop: 24, marginBottom: 8 },
  field: { marginVertical: 8 },
  applied: { marginTop: 40 },
  apply: { fontSize: 16 },
});
