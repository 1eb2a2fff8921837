/*
 * Maps the title of a rewards benefit to its icon, with the displayed title text itself as the
 * key.
 */
import type { ReactNode } from 'react';
import {
  CarSettingsIcon,
  GlassSettingsIcon,
  LocationPinBankIcon,
  ShoppingCartTimeoutIcon,
  UserFavoriteStarIcon,
} from '../icons';

export const REWARDS_BENEFITS_TITLES = {
  MONEY_REWARD: 'Save More',
  TRACK_PURCHASES: 'Track Your Purchases',
  QUICK_CHECKOUT: 'Checkout Faster',
  MANAGE_YOUR_VEHICLES: 'Manage Your Vehicles',
  REPAIR_GUIDES: 'Find Repair Guides',
} as const;

/**
 * Keys come from the constants above, so rewording a title there changes its key here as well.
 */
const icons: Record<string, ReactNode> = {
  [REWARDS_BENEFITS_TITLES.MONEY_REWARD]: <LocationPinBankIcon />,
  [REWARDS_BENEFITS_TITLES.TRACK_PURCHASES]: <UserFavoriteStarIcon />,
  [REWARDS_BENEFITS_TITLES.REPAIR_GUIDES]: <GlassSettingsIcon />,
  [REWARDS_BENEFITS_TITLES.QUICK_CHECKOUT]: <ShoppingCartTimeoutIcon />,
  [REWARDS_BENEFITS_TITLES.MANAGE_YOUR_VEHICLES]: <CarSettingsIcon />,
};

/**
 * Accepts any string; a title outside the map gives undefined, so no icon.
 */
export const RewardsBenefitsIcon = ({ benefitTitle }: { benefitTitle: string }) => icons[benefitTitle];
