/*
 * Renders the invitation to the embedded feedback survey as a card with a button or as a line with
 * a link. The loading tags in the store hold back the check, and useIsSurveyDue turns its answer
 * into showing or hiding. A press goes back to QualtricsFeedback, which asks the service once more
 * before it displays anything.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Rect } from 'react-native-svg';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import ContentLoader from '@/components/kv-mobile-components/loading/ContentLoader';
import { Body } from '@/components/kv-mobile-components/typography';
import { LOADING_TAGS } from '@/core/constants';
import { useIsLoading } from '@/core/store/hooks';
import { Button } from '@/design-system/button/Button';
import { QualtricsFeedback } from './qualtricsFeedback';
import { useIsSurveyDue } from './useIsSurveyDue';

interface FeedbackButtonProps {
  type: 'button' | 'link';
  /**
   * Applied after the component's own styles, so it can override them. The loading placeholder
   * doesn't get it.
   */
  style?: StyleProp<ViewStyle>;
  /** The size of the link's text, as in `Body`. */
  fontSize?: 1 | 2 | 3;
}

/**
 * Evaluates again instead of relying on the earlier check, so a press shows nothing if the survey
 * has stopped being due since then.
 */
const openSurvey = () => void QualtricsFeedback.evaluateEmbeddedFeedback();

/** Invites the customer to a survey while one is due. */
export function FeedbackButton({ type, style, fontSize = 1 }: FeedbackButtonProps) {
  const isBusy = useIsLoading(LOADING_TAGS.GLOBAL_CONFIG, LOADING_TAGS.GET_PROFILE_DETAILS);
  // The check is passed as a property of a module-level object, so it stays the same function
  // between renders. An inline arrow function here would start a new check after every render.
  const isDue = useIsSurveyDue(QualtricsFeedback.checkEmbeddedFeedbackLogic, isBusy);

  // This comes before the loading test on purpose of order: after a negative answer, later loading
  // leaves the space empty instead of flashing a placeholder.
  if (!isDue) return null;
  if (isBusy)
    return (
      <ContentLoader animate height={52} testID="feedback-loader">
        <Rect width="100%" height="52" rx="4" />
      </ContentLoader>
    );
  if (type === 'button')
    return (
      <View style={[styles.card, style]}>
        <Body size={1}>Your Opinion Matters</Body>
        <Button
          size="large"
          onPress={openSurvey}
          style={styles.button}
          textStyle={styles.label}
          attributes={{ testID: 'feedback-button' }}
        >
          GIVE US FEEDBACK
        </Button>
      </View>
    );
  // The first text is hidden from screen readers because the link's label already contains it.
  // Otherwise the sentence would be read twice.
  return (
    <View style={[styles.line, style]}>
      <Body aria-hidden size={fontSize} color={colors.gray6}>
        {'Your Opinion Matters. '}
      </Body>
      <Pressable
        role="button"
        aria-label="Your opinion matters. Give us feedback"
        testID="feedback-link"
        onPress={openSurvey}
        style={styles.link}
      >
        <Body underline size={fontSize} color={colors.gray6}>
          Give Us Feedback
        </Body>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12 },
  button: { width: '100%' },
  label: { fontSize: 16 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  link: { minHeight: 44, justifyContent: 'center' },
});
