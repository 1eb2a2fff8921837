/*
 * Explains when credits and rewards arrive, links to the programme rules and ends with the contact
 * details of customer service. The rules open through this sheet's own `navigation`, and the sheet
 * isn't closed first. `CustomerServiceContact` gets no callback for the phone number here, unlike
 * in `CustomerLookupBottomSheet`, where a press also closes the sheet.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { TitledSheet } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import { Body, Subtitle } from '@/components/kv-mobile-components/typography';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { REWARDS_PROGRAM_RULES_URL } from '@/core/constants';
import { Link } from '@/design-system';
import type { RootRoutes } from '@/navigation/routes';
import { CustomerServiceContact } from '../../components/customerService';

/** Says when an order's credits and rewards are applied, and how to reach customer service. */
export const RewardsInfoBottomSheet = ({
  navigation,
}: StackScreenProps<RootRoutes, 'RewardsInfoBottomSheet'>) => (
  <TitledSheet title="Kestrova Rewards">
    <Body>
      Credits and Rewards will be applied to your account once your entire order has been processed. Terms may
      vary depending on location. See{' '}
      <Link onPress={() => openInAppBrowser({ url: REWARDS_PROGRAM_RULES_URL, navigation })}>
        Rewards Program Rules
      </Link>
    </Body>
    <Subtitle size={2} bold style={styles.subtitle}>
      Questions?
    </Subtitle>
    <CustomerServiceContact />
  </TitledSheet>
);

/**
 * The larger space above than below ties the heading to the contact details.
 */
const styles = StyleSheet.create({ subtitle: { marginTop: 24, marginBottom: 8 } });
