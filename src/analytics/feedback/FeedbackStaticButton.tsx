import { useCallback } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import { FeedBackIcon } from './FeedBackIcon';
import { QualtricsFeedback } from './qualtricsFeedback';
import { useIsSurveyDue } from './useIsSurveyDue';

interface FeedbackStaticButtonProps {
  interceptID: string;
}

/** Floats over the lower right corner of a screen while its survey is due. */
export function FeedbackStaticButton({ interceptID }: FeedbackStaticButtonProps) {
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
