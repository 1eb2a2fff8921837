/*
 * Lays out the icons of paymentIcons as two named examples, so that their sizes and alignment can
 * be compared side by side.
 */
import { View } from 'react-native';
import {
  AmexIcon,
  ApplePayIcon,
  DefaultCardIcon,
  DiscoverIcon,
  GiftCardIcon,
  GooglePayIcon,
  KvRewardsIcon,
  MastercardIcon,
  PaypalIcon,
  PayPalLogo,
  VisaIcon,
} from './paymentIcons';

/**
 * Centring matters here, since the icons differ in height.
 */
const row = { flexDirection: 'row', alignItems: 'center', gap: 8 } as const;

/**
 * The box for Google Pay is 50 / 1.88 = 26.6 high, which matches the proportions of its drawing
 * and leaves no empty bands.
 */
export default {
  'beside payments': (
    <View style={row}>
      <VisaIcon />
      <MastercardIcon />
      <AmexIcon />
      <DiscoverIcon />
      <DefaultCardIcon />
      <PaypalIcon />
      <KvRewardsIcon />
      <GiftCardIcon />
      <View style={{ width: 50, aspectRatio: 1.88 }}>
        <GooglePayIcon />
      </View>
      <View style={{ width: 40, height: 30 }}>
        <ApplePayIcon />
      </View>
    </View>
  ),
  'on buttons': (
    <View style={row}>
      <PayPalLogo />
      <PayPalLogo tint="#A9AAA8" />
    </View>
  ),
};
