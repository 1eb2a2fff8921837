import { memo, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import SharedIcon from '@/components/kv-mobile-components/icons/SharedIcon';
import { Body, Caption, Title } from '@/components/kv-mobile-components/typography';
import { describeBy } from '@/components/kv-mobile-components/utilities/describeBy';
import { dayjs } from '@/core/dayjs';
import { roleForLabel } from '@/platform/screen-reader';
import type { ProductReview } from '../state/reviewRecords';
import { HelpfulOptions } from './HelpfulOptions';
import { Rating } from './Rating';
import { ReviewPhotos } from './ReviewPhotos';

/** How long ago a review was written: "3 months ago". */
export const dateFormatter = (submissionTime: string): string => {
  const moment = dayjs(submissionTime, 'YYYY-MM-DDTHH:mm:ss.SSSZ');
  return moment.isValid() ? moment.fromNow() : '';
};

const BADGES = [
  {
    key: 'verifiedPurchaser',
    icon: KVIconList.checkFilled,
    color: colors.stateGreen,
    text: 'Verified Purchaser',
  },
  {
    key: 'incentivizedReview',
    icon: KVIconList.infoFilledAndroid,
    color: colors.gray5,
    text: 'Sweepstakes Entry',
  },
];

/** The badge that says where a review comes from. */
function Badge({ badges }: Pick<ProductReview, 'badges'>) {
  const badge = BADGES.find(({ key }) => badges[key]);
  return (
    badge && (
      <View style={styles.badge}>
        <SharedIcon icon={badge.icon} size={14} color={badge.color} />
        <Caption>{badge.text}</Caption>
      </View>
    )
  );
}

export const ReviewItem = memo(({ review }: { review: ProductReview }) => {
  const { rating, badges, userNickname, title, reviewText, photos } = review;
  const { vehicle } = review.additionalFields;
  const id = useId();
  const author = userNickname || 'N/A';
  const date = dateFormatter(review.submissionTime);
  return (
    <View style={styles.item}>
      <View style={styles.top}>
        <View accessible role={roleForLabel} aria-label={`${rating} out of 5 stars`}>
          <Rating rated={rating} size={15} ratingBackgroundColor={colors.gray2} />
        </View>
        <Badge badges={badges} />
      </View>
      <Caption id={id} color={colors.gray5}>
        <Caption bold>{author}</Caption>
        {`  |  ${date}`}
      </Caption>
      {!!title && <Title size={4}>{title}</Title>}
      {!!reviewText && <Body>{reviewText}</Body>}
      {!!vehicle.value && (
        <Body size={3}>
          <Body size={3} bold>
            {vehicle.label}
          </Body>
          {` ${vehicle.value}`}
        </Body>
      )}
      {review.isRecommended && (
        <View style={styles.recommendation}>
          <SharedIcon icon={KVIconList.check} size={16} color={colors.stateGreen} />
          <Body size={3}>Yes, I would recommend this product.</Body>
        </View>
      )}
      {photos.length > 0 && <ReviewPhotos photos={photos} />}
      <HelpfulOptions review={review} description={describeBy(id, `${author}, ${date}`)} />
    </View>
  );
});
ReviewItem.displayName = 'ReviewItem';

const styles = StyleSheet.create({
  item: { gap: 6, paddingVertical: 16 },
  top: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  badge: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  recommendation: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
