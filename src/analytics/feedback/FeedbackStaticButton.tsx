/*
 * Draws a floating button for one survey, chosen by the caller's ID. The check runs on mount and
 * again when the ID changes, without waiting for any loading. The button is visible until an
 * answer says no, and a press evaluates the same ID again and displays the survey if it is still
 * due.
 */
import { useCallback } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import { QualtricsFeedback } from './qualtricsFeedback';
import { useIsSurveyDue } from './useIsSurveyDue';

/** A speech bubble, with the exclamation mark cut out of it. */
export const FeedBackIcon = () => (
  <Svg aria-hidden width={14} height={15} viewBox="0 0 14 15">
    <Path
      fill="#ffffff"
      fillRule="evenodd"
      d="M2 0H12A2 2 0 0 1 14 2V9A2 2 0 0 1 12 11H7L3 15V11H2A2 2 0 0 1 0 9V2A2 2 0 0 1 2 0ZM6.2 2H7.8V6.4H6.2ZM6.2 7.6H7.8V9.2H6.2Z"
    />
  </Svg>
);

interface FeedbackStaticButtonProps {
  interceptID: string;
}

/** Floats over the lower right corner of a screen while its survey is due. */
export function FeedbackStaticButton({ interceptID }: FeedbackStaticButtonProps) {
  // The hook repeats its check whenever this function changes, so its identity must depend on the
  // ID alone. Without useCallback each render would ask the service again.
  const check = useCallback(() => QualtricsFeedback.checkInterceptByID(interceptID), [interceptID]);
  if (!useIsSurveyDue(check)) return null;
  return (
    <Pressable
      role="button"
      aria-label="Survey Button"
      onPress={() => void QualtricsFeedback.evaluateIntercept(interceptID)}
      style={styles.pill}
    >
      <FeedBackIcon />
      <Subtitle size={3} color={colors.white}>
        Feedback
      </Subtitle>
    </Pressable>
  );
}

/**
 * The position is relative to the parent, so the button belongs inside the view that fills the
 * screen. A radius of 23 is just over half the height of 45, which makes the ends fully round.
 */
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    right: 16,
    bottom: 30,
    height: 45,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 23,
    backgroundColor: colors.black,
  },
});
