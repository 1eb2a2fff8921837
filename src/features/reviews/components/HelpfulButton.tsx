import { Pressable, StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Caption } from '@/components/kv-mobile-components/typography';
import type { describeBy } from '@/components/kv-mobile-components/utilities/describeBy';
import type { ReviewVote } from '../state/reviewRecords';

export interface VoteOption {
  label: string;
  /** The label after the press. */
  pressedLabel?: string;
  vote: ReviewVote;
  /** The number of such votes. */
  count?: number;
}

interface HelpfulButtonProps {
  option: VoteOption;
  description: ReturnType<typeof describeBy>;
  pressedBtnColor: string;
  isPressed: boolean;
  disabled: boolean;
  onPress: () => void;
}

export function HelpfulButton({
  option,
  description,
  pressedBtnColor,
  isPressed,
  disabled,
  onPress,
}: HelpfulButtonProps) {
  const { label, pressedLabel = label, count } = option;
  const text = isPressed ? pressedLabel : label;
  return (
    <Pressable
      {...description}
      testID={`helpful-option-${label}`}
      role="button"
      // Browsers use `aria-pressed`, phones `accessibilityState`.
      aria-pressed={isPressed}
      accessibilityState={{ selected: isPressed }}
      disabled={disabled}
      onPress={onPress}
      hitSlop={slop}
      style={[
        styles.button,
        isPressed && { borderColor: pressedBtnColor, backgroundColor: pressedBtnColor },
        disabled && !isPressed && styles.disabled,
      ]}
    >
      <Caption color={isPressed && pressedBtnColor !== colors.gray1 ? colors.white : colors.black}>
        {count === undefined ? text : `${text} (${count})`}
      </Caption>
    </Pressable>
  );
}

const slop = { top: 6, bottom: 6 };

const styles = StyleSheet.create({
  button: {
    justifyContent: 'center',
    minWidth: 44,
    height: 32,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.gray9,
    borderRadius: 4,
  },
  disabled: { opacity: 0.5 },
});
