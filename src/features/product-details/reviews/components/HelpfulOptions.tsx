import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import type { describeBy } from '@/components/kv-mobile-components/utilities/describeBy';
import { Caption } from '@/components/kv-mobile-components/typography';
import { announce, keepPlace } from '@/platform/screen-reader';
import type { ProductReview, ReviewVote } from '../api/reviewRecords';
import { getSinglePDPReview, submitFeedback } from '../api/reviewsApi';
import { HelpfulButton, type VoteOption } from './HelpfulButton';

const PRESSED_COLORS: Record<ReviewVote, string> = {
  positive: colors.stateGreen,
  negative: colors.stateRed,
  inappropriate: colors.gray1,
};

interface HelpfulOptionsProps {
  review: ProductReview;
  /** Says which review the buttons are about. */
  description: ReturnType<typeof describeBy>;
}

/** Nobody is told how often a review was reported. */
const countVotes = (review: ProductReview): Record<ReviewVote, number> => ({
  positive: review.totalPositiveFeedbackCount,
  negative: review.totalNegativeFeedbackCount,
  inappropriate: 0,
});

/** Asks whether a review has helped. Each customer has one vote while they look at it. */
export function HelpfulOptions({ review, description }: HelpfulOptionsProps) {
  const [counts, setCounts] = useState(review);
  const [vote, setVote] = useState<ReviewVote>();
  const [runOne] = useOneAtATime();

  const takeVote = (chosen: ReviewVote) => {
    // The buttons can't keep the focus: there is no second vote.
    const goOn = keepPlace();
    setVote(chosen);
    announce(chosen === 'inappropriate' ? 'Reported' : 'Vote counted');
    goOn();
  };

  const send = async (chosen: ReviewVote) => {
    const isAnswered = await submitFeedback(review.id, chosen).then(
      () => true,
      () => false,
    );
    if (isAnswered) takeVote(chosen);
    const newest = (await getSinglePDPReview(review.id))?.reviews[0];
    if (!newest) return;
    // Where the answer was lost, the count tells. Else the buttons stay as they are, to be pressed again.
    if (!isAnswered && countVotes(newest)[chosen] > countVotes(counts)[chosen]) takeVote(chosen);
    setCounts(newest);
  };

  const votes = countVotes(counts);
  const options: VoteOption[] = [
    { label: 'Yes', vote: 'positive', count: votes.positive },
    { label: 'No', vote: 'negative', count: votes.negative },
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
