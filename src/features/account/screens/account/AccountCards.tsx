import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { QualtricsFeedback } from '@/analytics/feedback/qualtricsFeedback';
import { getRatingAppButtonEnabled } from '@/core/configuration/globalConfig';
import { CONTACT_URL } from '@/core/constants';
import { openAppStore } from '@/core/openAppStore';
import { ACCOUNT_CARDS, CARD_MESSAGES } from '../../state/accountTexts';
import { useAppSelector } from '@/core/store/hooks';
import { AccountCard } from '../../components/AccountCard';

/** Cards to contact the retailer, send feedback or rate the app. */
export function AccountCards() {
  const navigation = useNavigation();
  const canRate = useAppSelector(getRatingAppButtonEnabled);
  const actions = {
    [CARD_MESSAGES.contact]: () => navigation.navigate('WebViewModal', { source: CONTACT_URL }),
    [CARD_MESSAGES.feedback]: () => void QualtricsFeedback.evaluateEmbeddedFeedback(),
    [CARD_MESSAGES.rateApp]: openAppStore,
  };
  return (
    <View style={styles.row}>
      {ACCOUNT_CARDS.filter(({ title }) => canRate || title !== CARD_MESSAGES.rateApp).map(({ title }) => (
        <AccountCard key={title} title={title} onPress={actions[title]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: '5%',
    paddingVertical: 24,
    paddingHorizontal: 16,
  },
});
