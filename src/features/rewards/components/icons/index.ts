export {
  CarSettingsIcon,
  GlassSettingsIcon,
  LocationPinBankIcon,
  ShoppingCartTimeoutIcon,
  UserFavoriteStarIcon,
} from './benefitIcons';
export { KestrovaRewardsLogo } from './KestrovaRewardsLogo';
