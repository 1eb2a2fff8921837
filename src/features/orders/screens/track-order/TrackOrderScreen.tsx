/*
 * Collects an email and an order number, checks both and requests the matching order. Edits pass
 * through one handler that cleans the text and clears old messages. A submit with valid fields
 * runs the request through useOneAtATime, whose busy flag drives the loading cover. The result is
 * either a message above the form or the order details screen.
 */
import { useRef, useState } from 'react';
import { Keyboard, type ScrollView, StyleSheet, type TextInput, TouchableOpacity, View } from 'react-native';
import { colors, FloatingLabelTextField } from '@/components/kv-mobile-components';
import ErrorsBox from '@/components/kv-mobile-components/errors/ErrorsBox';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import {
  getValidationMessage,
  isContactEmail,
  isOnlyNumber,
} from '@/components/kv-mobile-components/utilities/validators';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { CONTACT_URL, REQUEST_FAILED } from '@/core/constants';
import { Button } from '@/design-system/button/Button';
import type { AccountRoutes, InnerScreenProps } from '@/navigation/routes';
import { KeyboardAwareScrollView, openKeyboard } from '@/platform/keyboard';
import { getTrackOrderDetails } from '../../api/ordersApi';
import { SignInLine, SignUpLine } from './SignInLines';

type TrackOrderScreenProps = InnerScreenProps<AccountRoutes, 'TrackOrder'>;

const NOT_FOUND = "Sorry, we can't find an order with those details.";

/**
 * Both validators return an empty string for valid text, which submit and the error state treat as
 * no error. They serve the fields as well as submit.
 */
const validateEmail = (text: string) =>
  isContactEmail(text) ? '' : getValidationMessage(text, 'Please enter a valid Email address.');
/**
 * A space at the end is accepted here because findOrder removes it before the request.
 */
const validateOrderNumber = (text: string) =>
  isOnlyNumber(text.trimEnd()) ? '' : getValidationMessage(text, 'Please enter a valid Order Number');

/** Finds an order by its number and email, without a sign-in. */
export function TrackOrderScreen({ navigation }: TrackOrderScreenProps) {
  const [email, setEmail] = useState('');
  const [orderNumber, setOrderNumber] = useState('');
  // Messages for the single fields. A failed request belongs to neither field, so it's kept in
  // failure and shown in the box at the top.
  const [errors, setErrors] = useState({ email: '', orderNumber: '' });
  const [failure, setFailure] = useState('');
  const emailInput = useRef<TextInput>(null);
  // The email field's return key moves the focus here. Its "submit" behaviour keeps the field from
  // blurring first, so the keyboard stays open on the way.
  const orderNumberInput = useRef<TextInput>(null);
  const scroller = useRef<ScrollView>(null);
  const [runOne, isBusy] = useOneAtATime();

  // Builds the change handler for one field. For a pasted " #90100001", trimStart gives
  // "#90100001", and the order number's own change then removes the "#" and stores "90100001".
  // That pattern matches only at the start, so the trimming has to come first.
  const edit = (field: keyof typeof errors, change: (text: string) => void) => (text: string) => {
    // The last failure was about the old details, so an edit in either field removes it.
    setFailure('');
    // Only this field's message is cleared. The other field's stays until it's edited or the form
    // is submitted again.
    setErrors((others) => ({ ...others, [field]: '' }));
    // Spaces at the end stay in the field while the customer types. They are removed only for the
    // request.
    change(text.trimStart());
  };

  async function findOrder() {
    // Phone keyboards add a space after a word.
    const order = await getTrackOrderDetails(email.trimEnd(), orderNumber.trimEnd());
    // Both outcomes arrive as a resolved value, and the error property tells them apart. A found
    // order opens only while this screen still has the focus, so a late reply doesn't pull back a
    // customer who has moved on.
    if ('error' in order) {
      // When the order may exist, the message speaks of a failed request, since saying that it
      // can't be found could be untrue.
      setFailure(order.mayExist ? REQUEST_FAILED : NOT_FOUND);
      // The error is at the top, which may be out of view with large text.
      scroller.current?.scrollTo({ y: 0 });
    } else if (navigation.isFocused())
      navigation.navigate('OrderDetails', { orderDetails: order, isTrackOrder: true });
  }

  function submit() {
    const newErrors = { email: validateEmail(email), orderNumber: validateOrderNumber(orderNumber) };
    // Sets both messages at once, so two invalid fields are both marked, and a field that is now
    // valid loses its message.
    setErrors(newErrors);
    // The keyboard opens for the first invalid field in the order of the form. With both invalid,
    // that's the email. No request is made.
    if (newErrors.email) return openKeyboard(emailInput.current);
    if (newErrors.orderNumber) return openKeyboard(orderNumberInput.current);
    Keyboard.dismiss();
    void runOne(findOrder);
  }

  // With taps "handled", a press on a button works at once while the keyboard is open, instead of
  // only closing it. The support link is outside the scroll view, so it stays at the bottom while
  // the form scrolls.
  return (
    <View style={styles.screen}>
      <KeyboardAwareScrollView ref={scroller} keyboardShouldPersistTaps="handled" style={styles.scroll}>
        <ErrorsBox errors={failure ? [{ id: 'error', message: failure }] : []} />
        <View style={styles.content}>
          <Title size={2} role="heading">
            Track My Order
          </Title>
          <SignInLine />
          <View style={styles.divider} />
          <FloatingLabelTextField
            ref={emailInput}
            label="Email Address"
            showRequiredMark
            testID="emailFloatingLabelTextField"
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            autoCorrect={false}
            value={email}
            onChangeText={edit('email', setEmail)}
            errorMessage={errors.email}
            validation={validateEmail}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => orderNumberInput.current?.focus()}
          />
          <FloatingLabelTextField
            ref={orderNumberInput}
            label="Order Number"
            showRequiredMark
            testID="orderNumberFloatingLabelTextField"
            keyboardType="numeric"
            value={orderNumber}
            // The app and its emails show the number as "#90100001", and customers paste it with the "#".
            onChangeText={edit('orderNumber', (text) => setOrderNumber(text.replace(/^#\s*/, '')))}
            errorMessage={errors.orderNumber}
            validation={validateOrderNumber}
            returnKeyType="done"
          />
          <Button size="large" onPress={submit}>
            FIND ORDER
          </Button>
          <SignUpLine />
        </View>
      </KeyboardAwareScrollView>
      <TouchableOpacity
        accessibilityRole="link"
        onPress={() => openInAppBrowser({ url: CONTACT_URL, navigation })}
        style={styles.support}
      >
        <Body>
          {'Problem? '}
          <Body underline>Contact Support</Body>
        </Body>
      </TouchableOpacity>
      <Loading isLoading={useIsCovered(isBusy)} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  scroll: { flex: 1 },
  content: { gap: 16, padding: 16 },
  divider: { height: 1, backgroundColor: colors.gray2 },
  support: { alignItems: 'center', justifyContent: 'center', minHeight: 56, backgroundColor: colors.gray1 },
});
