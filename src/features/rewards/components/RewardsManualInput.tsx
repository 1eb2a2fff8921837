/*
 * Holds the typed rewards id, has it validated, and passes it to the parent once no problem is
 * found. The Apply button and, if allowed, the keyboard start the same check. The error shown
 * comes from that check or else from the parent, and appears either in a tile above the field or
 * as the field's own message.
 */
import { useState } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import KVMessageTile from '@/components/kv-mobile-components/elements/KVMessageTile';
import { useIsMounted } from '@/components/kv-mobile-components/hooks/useIsMounted';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { FloatingLabelTextField } from '@/components/kv-mobile-components/text-field/FloatingLabelTextField';
import { Body } from '@/components/kv-mobile-components/typography';
import { REQUEST_FAILED } from '@/core/constants';
import { Button } from '@/design-system';
import { type RewardsIdProblem, validateRewardsId } from '../api/checkRewardsId';
import { REWARDS_ID_LENGTH } from '../state/rewardsIDSchema';
import { HelpNumberLink } from './customerService';

interface RewardsManualInputProps {
  /** Called with the id once the back end has confirmed it. */
  onApply: (rewardsId: string) => void;
  /**
   * When false, the field is locked and the Apply button is hidden too.
   */
  isEditable: boolean;
  /**
   * Read on the first render only. A later change of this prop doesn't reach the field.
   */
  rewardsInitialValue?: string;
  /**
   * Gets each edit as typed, before any check.
   */
  onChangeRewardsId?: (rewardsId: string) => void;
  inputCaption?: string;
  /** Shows the error above the field instead of below it. */
  useErrorTile?: boolean;
  /** The error of a check made by the parent. */
  errorState?: RewardsIdProblem;
  showApplyButton?: boolean;
  /**
   * Lets the keyboard's submit key start the check, provided that the field isn't empty.
   */
  submitFromKeyboard?: boolean;
  /**
   * Gets true before the check and false once it has returned.
   */
  setIsLoading?: (isLoading: boolean) => void;
  onFocusHandle?: (isFocused: boolean) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

const notFound = (
  <Body style={{ flex: 1 }}>
    We did not find any accounts with the information provided. Please refine your search or call customer
    service at <HelpNumberLink />.
  </Body>
);

/** Lets the customer type a rewards id, and validates it. */
export function RewardsManualInput({
  onApply,
  isEditable,
  rewardsInitialValue = '',
  onChangeRewardsId,
  inputCaption = 'Enter your 16 digit Kestrova Rewards member ID to earn a credit for your purchase.',
  useErrorTile = false,
  errorState,
  showApplyButton = true,
  submitFromKeyboard = false,
  setIsLoading,
  onFocusHandle,
  containerStyle,
}: RewardsManualInputProps) {
  const [rewardsId, setRewardsId] = useState(rewardsInitialValue);
  const [ownProblem, setOwnProblem] = useState<RewardsIdProblem>();
  const [runOne, isChecking] = useOneAtATime();
  const isMounted = useIsMounted();

  // Both triggers pass through the same runner, so `isChecking` drives the button's loading state
  // whichever of them started the check.
  const validateId = () =>
    runOne(async () => {
      Keyboard.dismiss();
      setIsLoading?.(true);
      setOwnProblem(undefined);
      const newProblem = await validateRewardsId(rewardsId);
      // Comes before the mounted check: a parent that outlives this form would otherwise stay in
      // its loading state.
      setIsLoading?.(false);
      // The result doesn't matter once the customer has left the form.
      if (!isMounted()) return;
      setOwnProblem(newProblem);
      // This is the id that was checked, even if the customer has typed on during the wait,
      // because the closure keeps the value from the render that started the check.
      if (!newProblem) onApply(rewardsId);
    });

  // The form's own finding wins. It is cleared when a new check starts, so an error from the
  // parent shows through until the check returns with a problem of its own.
  const problem = ownProblem ?? errorState;
  // "unchecked" means that no verdict was reached, so the customer isn't told that the id is
  // wrong. For "unknown", the tile also gets the longer text with the help number.
  const message = problem === 'unchecked' ? REQUEST_FAILED : 'Please provide a valid Member ID';
  return (
    <View style={containerStyle}>
      <Body style={styles.caption}>{inputCaption}</Body>
      {problem && useErrorTile && (
        <KVMessageTile
          type="error"
          message={message}
          messageComponent={problem === 'unknown' ? notFound : undefined}
          style={styles.tile}
        />
      )}
      <FloatingLabelTextField
        label="Kestrova Rewards Membership ID"
        type="numeric"
        maxLength={REWARDS_ID_LENGTH}
        returnKeyType="done"
        autoComplete="off"
        editable={isEditable}
        value={rewardsId}
        errorMessage={problem && !useErrorTile ? message : ''}
        onChangeText={(text) => {
          // The field is controlled by the local state; the parent is merely informed.
          setRewardsId(text);
          onChangeRewardsId?.(text);
        }}
        onSubmitEditing={() => {
          if (submitFromKeyboard && rewardsId) void validateId();
        }}
        onFocus={() => onFocusHandle?.(true)}
        onBlur={() => onFocusHandle?.(false)}
      />
      {isEditable && showApplyButton && (
        <Button
          size="large"
          loading={isChecking}
          onPress={() => void validateId()}
          style={styles.button}
          attributes={{ accessibilityLabel: 'Apply Button' }}
        >
          APPLY
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  caption: { marginBottom: 16 },
  tile: { marginBottom: 16 },
  button: { marginTop: 16 },
});
