import { StyleSheet, View } from 'react-native';
import { KVPressableCard } from '@/components/kv-mobile-components/cards/KVPressableCard';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { USER_TYPE } from '@/core/constants';
import { LinkRewardsCard } from '@/features/rewards/components/link-rewards/LinkRewardsCard';
import { cardFrame } from './cardFrame';
import { GuestCard } from './GuestCard';
import { WelcomeCard } from './WelcomeCard';

interface UserCardProps {
  name?: string;
  /** One of `USER_TYPE`. */
  userType?: number;
  /** Of the rewards, in dollars. */
  balance?: number;
  loading?: boolean;
}

const Skeleton = () => (
  <KVPressableCard style={[cardFrame.user, styles.card]}>
    <View style={styles.texts}>
      {(['90%', '60%', '80%', '70%', '50%'] as const).map((width) => (
        <SkeletonBar key={width} style={{ width, height: 14 }} />
      ))}
    </View>
    <SkeletonBar style={styles.block} />
  </KVPressableCard>
);

/** What Home has to say to this kind of customer. */
export function UserCard({ name = '', userType, balance = 0, loading = false }: UserCardProps) {
  if (loading) return <Skeleton />;
  switch (userType) {
    case USER_TYPE.TARNEX_LOYALTY_LINK_STARTED:
    case USER_TYPE.TARNEX_LOYALTY_LINK_COMPLETED:
      return <WelcomeCard name={name} balance={balance} />;
    case USER_TYPE.LOYALTY_USER:
    case USER_TYPE.TARNEX_USER:
      return <LinkRewardsCard style={[cardFrame.user, styles.centred]} />;
    case USER_TYPE.GUEST:
      return <GuestCard />;
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  centred: { justifyContent: 'center' },
  card: { flexDirection: 'row', gap: 16, padding: 16 },
  texts: { flex: 3, justifyContent: 'space-between' },
  block: { flex: 2 },
});
