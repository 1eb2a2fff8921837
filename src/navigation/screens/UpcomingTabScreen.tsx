/*
 * Builds a tab's placeholder page from the route's name, with the chosen vehicle and a note below
 * the heading. The same name decides whether the rewards card may appear, which also depends on
 * the customer's user type in the store.
 */
import { useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body } from '@/components/kv-mobile-components/typography';
import { USER_TYPE } from '@/core/constants';
import { customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Text } from '@/design-system/text/Text';
import { LinkRewardsCard } from '@/features/rewards/components/link-rewards/LinkRewardsCard';
import { ChosenVehicle } from './ChosenVehicle';
import { toTitle } from './toTitle';

/** Stands in for the first page of a tab whose feature isn't built yet. */
export function UpcomingTabScreen() {
  // Used twice: raw for the Account check, and shortened for the heading, where "StoreDetails"
  // first becomes "Store Details" and then "Store".
  const { name } = useRoute();
  const { top } = useSafeAreaInsets();
  // Number lets a user type stored as text match as well. A missing one becomes NaN, which equals
  // nothing, so the card stays hidden.
  const isWithoutRewards = Number(useAppSelector(customerInfoSelector).userType) === USER_TYPE.TARNEX_USER;
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingTop: top + 24 }]}>
      <Text variant="display-3" attributes={{ role: 'heading' }}>
        {toTitle(name).replace(' Details', '') /* the store tab starts with the store's details */}
      </Text>
      <ChosenVehicle />
      {name === 'Account' && isWithoutRewards && <LinkRewardsCard style={styles.card} placement="bottom" />}
      <Body color={colors.gray5}>We're still working on the rest of this page.</Body>
    </ScrollView>
  );
}

/**
 * The content already has 16 of padding at the sides, so the card gets no horizontal margin on top
 * of it.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 0 },
  page: { backgroundColor: colors.gray1 },
  content: { gap: 24, paddingHorizontal: 16, paddingBottom: 24 },
});
