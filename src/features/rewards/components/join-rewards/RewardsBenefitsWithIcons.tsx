/*
 * Renders the list of rewards benefits, one row for each entry of `benefits`. The title of an
 * entry does three jobs: it is the heading, the React key and the key under which
 * `RewardsBenefitsIcon` finds the picture. Rows appear in the order of the array.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body, Subtitle } from '@/components/kv-mobile-components/typography';
import {
  CarSettingsIcon,
  GlassSettingsIcon,
  LocationPinBankIcon,
  ShoppingCartTimeoutIcon,
  UserFavoriteStarIcon,
} from '../icons/benefitIcons';

/**
 * These strings are shown to the customer and also used as lookup keys, so they must stay
 * distinct.
 */
export const REWARDS_BENEFITS_TITLES = {
  MONEY_REWARD: 'Save More',
  TRACK_PURCHASES: 'Track Your Purchases',
  QUICK_CHECKOUT: 'Checkout Faster',
  MANAGE_YOUR_VEHICLES: 'Manage Your Vehicles',
  REPAIR_GUIDES: 'Find Repair Guides',
} as const;

/**
 * The elements are created once, when the module loads, and reused by every render.
 */
const icons: Record<string, ReactNode> = {
  [REWARDS_BENEFITS_TITLES.MONEY_REWARD]: <LocationPinBankIcon />,
  [REWARDS_BENEFITS_TITLES.TRACK_PURCHASES]: <UserFavoriteStarIcon />,
  [REWARDS_BENEFITS_TITLES.REPAIR_GUIDES]: <GlassSettingsIcon />,
  [REWARDS_BENEFITS_TITLES.QUICK_CHECKOUT]: <ShoppingCartTimeoutIcon />,
  [REWARDS_BENEFITS_TITLES.MANAGE_YOUR_VEHICLES]: <CarSettingsIcon />,
};

/**
 * The lookup is an exact string match; a title without an entry yields undefined.
 */
export const RewardsBenefitsIcon = ({ benefitTitle }: { benefitTitle: string }) => icons[benefitTitle];

/**
 * A new benefit needs a title constant, an entry in `icons` and a row here.
 */
const benefits = [
  {
    title: REWARDS_BENEFITS_TITLES.MONEY_REWARD,
    caption: 'Earn Rewards for shopping online or in-store',
  },
  {
    title: REWARDS_BENEFITS_TITLES.TRACK_PURCHASES,
    caption: 'Easily find past purchases with Order History',
  },
  { title: REWARDS_BENEFITS_TITLES.REPAIR_GUIDES, caption: 'Access hundreds of free repair diagrams' },
  {
    title: REWARDS_BENEFITS_TITLES.QUICK_CHECKOUT,
    caption: 'Store your information to save time in checkout',
  },
  {
    title: REWARDS_BENEFITS_TITLES.MANAGE_YOUR_VEHICLES,
    caption: 'For easy parts lookup and maintenance tracking',
  },
];

export const RewardsBenefitsWithIcons = () => (
  <View>
    {benefits.map(({ title, caption }) => (
      <View key={title} style={styles.row}>
        <View style={styles.icon}>
          <RewardsBenefitsIcon benefitTitle={title} />
        </View>
        <View style={styles.texts}>
          <Subtitle size={2} bold>
            {title}
          </Subtitle>
          <Body>{caption}</Body>
        </View>
      </View>
    ))}
  </View>
);

/**
 * The icon's radius of 27 is half its side of 54, which makes the frame a circle. `flex: 1` on the
 * texts lets long captions wrap beside it instead of running off the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 25,
    borderTopWidth: 1,
    borderTopColor: colors.gray2,
  },
  icon: {
    width: 54,
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 27,
    borderColor: colors.gray2,
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: 4 },
});
