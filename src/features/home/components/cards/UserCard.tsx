/*
 * Chooses the customer's card from the user type alone and passes the name and balance to the one
 * that needs them. It reads no state itself.
 */
import { StyleSheet } from 'react-native';
import { USER_TYPE } from '@/core/constants';
import { LinkRewardsCard } from '@/features/rewards/components/link-rewards/LinkRewardsCard';
import { cardFrame } from './cardFrame';
import { GuestCard } from './GuestCard';
import { WelcomeCard, WelcomeSkeleton } from './WelcomeCard';

interface UserCardProps {
  name?: string;
  /** A value of `USER_TYPE`. */
  userType?: number;
  /** The rewards balance in dollars. */
  balance?: number;
  loading?: boolean;
}

/** The first card of Home. It depends on the type of customer. */
export function UserCard({ name = '', userType, balance = 0, loading = false }: UserCardProps) {
  // Checked first, because the type may still be missing during loading and would then lead to no
  // card.
  if (loading) return <WelcomeSkeleton />;
  switch (userType) {
    // Both types get the welcome card, whether linking has just started or is complete.
    case USER_TYPE.TARNEX_LOYALTY_LINK_STARTED:
    case USER_TYPE.TARNEX_LOYALTY_LINK_COMPLETED:
      return <WelcomeCard name={name} balance={balance} />;
    case USER_TYPE.LOYALTY_USER:
    case USER_TYPE.TARNEX_USER:
      return <LinkRewardsCard style={[cardFrame.user, styles.centred]} />;
    case USER_TYPE.GUEST:
      return <GuestCard />;
    // Also covers a missing type, so nothing is drawn for it.
    default:
      return null;
  }
}

/**
 * Centres the content vertically when the shared frame is higher than it.
 */
const styles = StyleSheet.create({
  centred: { justifyContent: 'center' },
});
