/*
 * Lets a guest attach a rewards account to the order, either through a lookup or by typing an ID.
 * The chosen account lives in the parent: this component reports it through onChange and gets it
 * back as props. It renders nothing unless the order is eligible, and switches between an
 * invitation to add an account and a view with a Clear button.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import { Body, Caption } from '@/components/kv-mobile-components/typography';
import { useAppSelector } from '@/core/store/hooks';
import { getRewardsEligibility } from '@/features/cart/api/getRewardsEligibility';
import { rewardsEligibilitySelector } from '@/features/cart/state/cartSlice';
import { DividedSection } from '../DividedSection';
import { PillButton } from './PillButton';
import { RewardsHeader } from './RewardsHeader';

/** The rewards account that a guest has found or typed. After a lookup, it may have only a linking ID. */
export interface GuestRewards {
  /**
   * Both IDs are strings that are empty when unknown. If both are empty, no account is applied.
   */
  rewardsId: string;
  rewardsLinkingId: string;
}

interface RewardsV2Props extends GuestRewards {
  onChange: (rewards: GuestRewards) => void;
}

/** Lets a guest enter a rewards account, if the order earns rewards. */
export function RewardsV2({ rewardsId, rewardsLinkingId, onChange }: RewardsV2Props) {
  const navigation = useNavigation();
  // The cart has already loaded this. If the section appeared late, or disappeared after a failure, the card fields
  // below would move.
  const cached = useAppSelector(rewardsEligibilitySelector);
  const { data } = useFetch({ queryFn: getRewardsEligibility });
  // The fresh answer wins as soon as it exists. Until then the cart's answer is used.
  const earned = data ?? cached;
  // This return has to stay below the hooks, since React needs them to run in the same order on
  // every render.
  if (!earned?.eligibility) return null;

  // A linking ID alone is enough. The text then speaks of the account without an ID, and the empty
  // ID field still keeps the Clear button at the right.
  const isApplied = !!rewardsId || !!rewardsLinkingId;
  const openLookup = () =>
    navigation.navigate('CustomerLookupModal', {
      // A match may lack either ID, so missing ones become empty strings.
      onSelectLookupMatch: (match) =>
        onChange({
          rewardsId: match.rewardsId ?? '',
          rewardsLinkingId: match.rewardsLinkingId ?? '',
        }),
      // The linking ID is emptied so that a typed ID is never paired with the account of an
      // earlier lookup.
      onEnterManualRewardsId: (typedId) => onChange({ rewardsId: typedId, rewardsLinkingId: '' }),
    });

  // Once an account is applied the header can't be pressed, so the guest has to clear it before
  // choosing another.
  return (
    <DividedSection top={false}>
      <View testID="rewards-v2-main-container" style={styles.block}>
        <RewardsHeader
          rewardsApplied={isApplied}
          onPress={isApplied ? undefined : openLookup}
          onInfoIconPress={() => navigation.navigate('RewardsInfoBottomSheet')}
        />
        {isApplied && (
          <>
            <Caption testID="rewards-applied-description">
              {rewardsId
                ? 'This purchase will be applied to the following ID:'
                : 'This purchase will be applied to your Kestrova Rewards account.'}
            </Caption>
            <View style={styles.applied}>
              <Body size={1} bold testID="rewards-applied-rewardID" style={styles.id}>
                {rewardsId}
              </Body>
              <PillButton
                testID="clear-button"
                onPress={() => onChange({ rewardsId: '', rewardsLinkingId: '' })}
              >
                Clear
              </PillButton>
            </View>
          </>
        )}
      </View>
    </DividedSection>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, paddingVertical: 12, paddingHorizontal: 16 },
  applied: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  id: { flex: 1, lineHeight: 20 },
});
