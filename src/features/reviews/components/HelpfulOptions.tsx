import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import type { describeBy } from '@/components/kv-mobile-components/utilities/describeBy';
import { Caption } from '@/components/kv-mobile-components/typography';
import { announce, keepFocus } from '@/platform/screen-reader';
import { getSinglePDPReview, submitFeedback } from '../api/reviewsApi';
import type { ProductReview, ReviewVote } from '../state/reviewRecords';
import { HelpfulButton, type VoteOption } from './HelpfulButton';

const PRESSED_COLORS: Record<ReviewVote, string> = {
  positive: colors.stateGreen,
  negative: colors.stateRed,
  inappropriate: colors.gray1,
};

interface HelpfulOptionsProps {
  review: ProductReview;
  /** Tells screen readers which review this is about. */
  description: ReturnType<typeof describeBy>;
}

/** Asks whether a review was helpful. After one vote, the buttons are disabled. */
export function HelpfulOptions({ review, description }: HelpfulOptionsProps) {
  const [counts, setCounts] = useState(review);
  const [vote, setVote] = useState<ReviewVote>();
  const [runOne] = useOneAtATime();

  const send = async (chosen: ReviewVote) => {
    try {
      await submitFeedback(review.id, chosen);
    } catch {
      return; // the customer can press the button again
    }
    // The buttons are disabled after a vote, and lose the focus.
    const restoreFocus = keepFocus();
    setVote(chosen);
    announce(chosen === 'inappropriate' ? 'Reported' : 'Vote counted');
    restoreFocus();
    const latest = await getSinglePDPReview(review.id);
    setCounts(latest?.reviews[0] ?? counts);
  };

  const options: VoteOption[] = [
    { label: 'Yes', vote: 'positive', count: counts.totalPositiveFeedbackCount },
    { label: 'No', vote: 'negative', count: counts.totalNegativeFeedbackCount },
    // The number of reports isn't shown to customers.
    { label: 'Report', pressedLabel: 'Reported', vote: 'inappropriate' },
  ];
  return (
    <View style={styles.row}>
      <Caption>Helpful?</Caption>
      {options.map((option) => (
        <HelpfulButton
          key={option.vote}
          option={option}
          description={description}
          pressedBtnColor={PRESSED_COLORS[option.vote]}
          isPressed={vote === option.vote}
          disabled={vote !== undefined}
          onPress={() => void runOne(() => send(option.vote))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, marginTop: 4 },
});
