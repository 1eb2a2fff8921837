/*
 * Offers a guest one of two sets of actions, chosen by `isStreamlined`: a single button for
 * signing in or creating an account, or separate ways to join and to sign in. The hook supplies
 * both the flag and the handlers, so this sheet only decides which of them to show. "Learn More"
 * leads to the same benefits screen in both.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { TitledSheet } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body } from '@/components/kv-mobile-components/typography';
import { Button, Link } from '@/design-system';
import type { RootRoutes } from '@/navigation/routes';
import { AlreadyMember } from '../../components/join-rewards/AlreadyMember';
import { useRewardsSignIn } from '../../components/join-rewards/useRewardsSignIn';

/** Invites a guest in the cart to earn rewards with an account. */
export function SpendToEarnBottomSheet({
  navigation,
}: StackScreenProps<RootRoutes, 'SpendToEarnBottomSheet'>) {
  // All three handlers are there in either case, but each layout uses only its own:
  // `signInOrCreate` in the streamlined one, `signUp` and `signIn` in the other.
  const { isStreamlined, signInOrCreate, signUp, signIn } = useRewardsSignIn('sheet');
  // Navigates without closing this sheet first.
  const learnMore = () => navigation.navigate('RewardsBenefitsModal');
  return (
    <TitledSheet title="Kestrova Rewards are waiting!">
      {isStreamlined ? (
        <View style={styles.content}>
          <Body>
            Join Kestrova today to save your favorite items for later and never miss out on our fantastic
            deals.
          </Body>
          <Button onPress={signInOrCreate} style={styles.round}>
            Sign in or create account
          </Button>
          <Link size="small" onPress={learnMore} style={styles.link}>
            Learn More
          </Link>
        </View>
      ) : (
        <View style={styles.content}>
          <Body>Become a member to jumpstart your savings.</Body>
          <Button onPress={signUp} style={styles.round}>
            Join Today
          </Button>
          <Button variant="secondary" onPress={learnMore}>
            Learn More
          </Button>
          <AlreadyMember onPress={signIn} style={styles.band} />
        </View>
      )}
    </TitledSheet>
  );
}

/**
 * The negative margin lets `band` reach 16 beyond the content on both sides, so that its grey
 * background is wider than the buttons above it.
 */
const styles = StyleSheet.create({
  content: { gap: 16 },
  round: { borderRadius: 22 },
  link: { alignSelf: 'center' },
  band: { marginHorizontal: -16, backgroundColor: colors.gray1 },
});
