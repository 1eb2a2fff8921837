/*
 * Collects a rewards ID and passes it to `onApply` once `validateRewardsId` has accepted it. The
 * Apply button and, if enabled, the keyboard's done key both start `validateId`, which runs one
 * check at a time. A refusal is kept in local state and combined with the owner's `errorState` to
 * choose the message. The text lives here; the owner only hears of changes.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import KVMessageTile from '@/components/kv-mobile-components/elements/KVMessageTile';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { FloatingLabelTextField } from '@/components/kv-mobile-components/text-field/FloatingLabelTextField';
import { Body } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system';
import { validateRewardsId } from '../../api/validateRewardsId';
import { REWARDS_ID_LENGTH } from '../../state/rewardsIDSchema';
import { HelpNumberLink } from '../customer-service/HelpNumberLink';

interface RewardsManualInputProps {
  /** Told an id that the back end knows. */
  onApply: (rewardsId: string) => void;
  /**
   * When false, this also removes the Apply button.
   */
  isEditable: boolean;
  /**
   * Read on the first render only; a later change of this prop doesn't reach the field.
   */
  rewardsInitialValue?: string;
  /**
   * Called at each edit with the unchecked text.
   */
  onChangeRewardsId?: (rewardsId: string) => void;
  inputCaption?: string;
  /** Shows a failed check above the field instead of under it. */
  useErrorTile?: boolean;
  /** The owner's own check has failed. */
  errorState?: boolean;
  showApplyButton?: boolean;
  /**
   * Lets the keyboard's done key start the check, for example where the Apply button is hidden.
   */
  submitFromKeyboard?: boolean;
  /**
   * Mirrors the busy state, so that the owner can show its own loading sign.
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

/** Takes the id of a rewards account and has it checked. */
export function RewardsManualInput({
  onApply,
  isEditable,
  rewardsInitialValue = '',
  onChangeRewardsId,
  inputCaption = 'Enter your 16 digit Kestrova Rewards member ID to earn a credit for your purchase.',
  useErrorTile = false,
  errorState = false,
  showApplyButton = true,
  submitFromKeyboard = false,
  setIsLoading,
  onFocusHandle,
  containerStyle,
}: RewardsManualInputProps) {
  const [rewardsId, setRewardsId] = useState(rewardsInitialValue);
  // Typing doesn't reset this: the message of a refused ID stays until the next check starts.
  const [isRejected, setIsRejected] = useState(false);
  const [isChecking, setIsChecking] = useState(false);
  const [runOne] = useOneAtATime();
  // A ref and not state, because the running check must read the current value after its await,
  // not the one from its own render.
  const isGone = useRef(false);
  useEffect(() => {
    // Set again on each mount, because React's strict mode runs the cleanup once and then the
    // effect again on the same instance, which would leave the ref at true.
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  const showBusy = (isBusy: boolean) => {
    setIsChecking(isBusy);
    setIsLoading?.(isBusy);
  };
  const validateId = () =>
    runOne(async () => {
      Keyboard.dismiss();
      showBusy(true);
      // Takes away an earlier refusal while the new check runs.
      setIsRejected(false);
      const isValid = await validateRewardsId(rewardsId);
      // Comes before the unmount test, so that an owner who outlives this field also has its
      // loading sign cleared.
      showBusy(false);
      // Once the field has gone, a late answer must not trigger `onApply`.
      if (isGone.current) return;
      setIsRejected(!isValid);
      // `rewardsId` is the value from the render that started the check, so the owner receives the
      // ID that was checked even if the text has changed since.
      if (isValid) onApply(rewardsId);
    });

  // Either source shows the same message; `useErrorTile` decides between the tile and the line
  // under the field, never both.
  const hasError = isRejected || errorState;
  return (
    <View style={containerStyle}>
      <Body style={styles.caption}>{inputCaption}</Body>
      {hasError && useErrorTile && (
        <View role="alert">
          <KVMessageTile type="error" messageComponent={notFound} style={styles.tile} />
        </View>
      )}
      <FloatingLabelTextField
        label="Kestrova Rewards Membership ID"
        type="numeric"
        maxLength={REWARDS_ID_LENGTH}
        returnKeyType="done"
        autoComplete="off"
        editable={isEditable}
        value={rewardsId}
        errorMessage={hasError && !useErrorTile ? 'Please provide a valid Member ID' : ''}
        onChangeText={(text) => {
          setRewardsId(text);
          onChangeRewardsId?.(text);
        }}
        onSubmitEditing={() => {
          // An empty field starts no check from the keyboard.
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
