import { Pressable, StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Body, MAX_FONT_SCALE } from '@/components/kv-mobile-components/typography';
import { CARD_MESSAGES } from '../state/accountTexts';
import { ContactIcon, FeedbackIcon, RatingIcon } from './accountIcons';

export type CardTitle = (typeof CARD_MESSAGES)[keyof typeof CARD_MESSAGES];

const icons = {
  [CARD_MESSAGES.contact]: ContactIcon,
  [CARD_MESSAGES.feedback]: FeedbackIcon,
  [CARD_MESSAGES.rateApp]: RatingIcon,
};

export function AccountCard({ title, onPress }: { title: CardTitle; onPress: () => void }) {
  const CardIcon = icons[title];
  return (
    <Pressable role="button" onPress={onPress} style={styles.card}>
      <CardIcon />
      <Body size={3} maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.title}>
        {title}
      </Body>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    maxWidth: '30%',
    minHeight: 85,
    paddingVertical: 12,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.gray2,
    backgroundColor: colors.white,
  },
  title: { textAlign: 'center' },
});
