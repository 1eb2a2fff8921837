import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Caption, Title } from '@/components/kv-mobile-components/typography';
import { Rating } from '../../components/Rating';

interface RatingBarProps {
  rating: number | null;
  onPress: (rating: number) => void;
}

export const RatingBar = ({ rating, onPress }: RatingBarProps) => (
  <View
    testID="overall-rating"
    role="group"
    aria-label={rating ? `Overall Rating, ${rating} out of 5` : 'Overall Rating, required'}
    style={styles.block}
  >
    <Title size={4}>
      Overall Rating <Title color={colors.stateRed}>*</Title>
    </Title>
    <Rating
      rated={rating ?? 0}
      size={20}
      ratingBackgroundColor={colors.gray2}
      onIconTap={onPress}
      iconWrapperStyle={styles.star}
    />
    <Caption color={colors.gray5}>Click to Rate</Caption>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'flex-start', gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  star: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 44,
    borderWidth: 1,
    borderColor: colors.gray2,
  },
});
