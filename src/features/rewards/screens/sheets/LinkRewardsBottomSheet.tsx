/*
 * Shows the logo, a short pitch and the buttons for linking or creating an account, with a link to
 * skip. The sheet holds no state and makes no request: `LinkRewardsButtons` takes care of the
 * choice, and skipping merely goes back, without recording that the customer declined.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { SheetScrollView } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Caption, Title } from '@/components/kv-mobile-components/typography';
import { Link } from '@/design-system';
import type { RootRoutes } from '@/navigation/routes';
import { KestrovaRewardsLogo } from '../../components/icons/KestrovaRewardsLogo';
import { LinkRewardsButtons } from '../../components/link-rewards/LinkRewardsButtons';

/** Invites a customer without rewards to link or create a rewards account. */
export function LinkRewardsBottomSheet({
  navigation,
}: StackScreenProps<RootRoutes, 'LinkRewardsBottomSheet'>) {
  return (
    <SheetScrollView contentContainerStyle={styles.sheet}>
      <View style={styles.rule} />
      <KestrovaRewardsLogo width={188} height={45} />
      <Title size={3} role="heading" style={styles.centred}>
        More Benefits In One Place
      </Title>
      <Caption style={styles.caption}>
        Save vehicles, track purchases and earn rewards with your account. Link a current account or create a
        new one.
      </Caption>
      <View style={styles.rule} />
      <LinkRewardsButtons bold isBottomSheet />
      <Link size="small" onPress={navigation.goBack}>
        Skip for now
      </Link>
    </SheetScrollView>
  );
}

/**
 * `rule` stretches because the sheet centres its children, which would leave a view without a
 * width invisible. Its margin of -16 cancels the sheet's padding of 16, so the line runs from edge
 * to edge; change the two together.
 */
const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  rule: { alignSelf: 'stretch', height: 1, marginHorizontal: -16, backgroundColor: colors.gray2 },
  centred: { textAlign: 'center' },
  caption: { textAlign: 'center', fontSize: 14, lineHeight: 20 },
});
