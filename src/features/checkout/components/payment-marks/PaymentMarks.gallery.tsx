/*
 * Lays out the payment marks in two labelled examples, one for the icons beside payments and one
 * for the PayPal logo with and without a tint.
 */
import { View } from 'react-native';
import { ApplePayIcon } from './ApplePayIcon';
import { AmexIcon, DefaultCardIcon, DiscoverIcon, MastercardIcon, VisaIcon } from './cardIcons';
import { GiftCardIcon } from './GiftCardIcon';
import { GooglePayIcon } from './GooglePayIcon';
import { KvRewardsIcon } from './KvRewardsIcon';
import { PaypalIcon, PayPalLogo } from './PayPalLogo';

/**
 * Without "as const" the values would widen to string, which the style type of View doesn't
 * accept.
 */
const row = { flexDirection: 'row', alignItems: 'center', gap: 8 } as const;

/**
 * The Google Pay and Apple Pay icons fill their parent, so they stand in boxes with a size.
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
