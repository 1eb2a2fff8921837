import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { LinkButton } from '@/components/kv-mobile-components/elements/LinkButton';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { KvRewardsIcon } from '@/features/checkout/components/paymentIcons';

const FIND_OR_ENTER_ID_TO_EARN_CREDIT_OR_REWARD =
  'Members save more with Kestrova Rewards. Did you sign up in-store? Enter your membership ID to start saving today';

const texts = {
  form: { title: 'Earn Kestrova Rewards', text: FIND_OR_ENTER_ID_TO_EARN_CREDIT_OR_REWARD },
  results: {
    title: 'My Kestrova Rewards ID',
    text: 'We found the following Kestrova Rewards ID based on your search criteria.',
  },
};

/** Explains the screen, and links to customer service. */
export function ModalHeader({ hasResults }: { hasResults: boolean }) {
  const navigation = useNavigation();
  const { title, text } = hasResults ? texts.results : texts.form;
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <KvRewardsIcon width={30} height={30} />
        <Title size={3} role="heading">
          {title}
        </Title>
      </View>
      <Body>{text}</Body>
      <LinkButton
        title="Have questions or concerns?"
        accessibilityRole="button"
        color={colors.stateBlue}
        onPress={() => navigation.navigate('CustomerLookupBottomSheet')}
        style={styles.link}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  link: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center' },
});
