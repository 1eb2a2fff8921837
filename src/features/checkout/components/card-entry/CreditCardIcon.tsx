/*
 * Shows the logo of a card type, or a small drawing of where the CVV is printed. The drawings
 * share one table with the logos, so a caller switches between them just by passing another
 * `type`.
 */
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Path, Svg } from '@/platform/svg';
import type { CardType } from '../../state/cards';
import { AmexIcon, DiscoverIcon, MastercardIcon, VisaIcon } from '../paymentIcons';

/** Shows where the CVV is printed: on the back, or on the front of an American Express card. */
const CvvHint = ({ isOnFront = false }: { isOnFront?: boolean }) => (
  <Svg aria-hidden viewBox="0 0 24 24" width={24} height={24}>
    <Path
      d="M2 5h20a1 1 0 0 1 1 1v12a1 1 0 0 1-1 1h-20a1 1 0 0 1-1-1v-12a1 1 0 0 1 1-1z"
      fill={colors.gray2}
      stroke={colors.gray3}
    />
    {!isOnFront && <Path d="M1 8h22v3h-22z" fill={colors.gray5} />}
    <Path d={isOnFront ? 'M14 8h7v4h-7z' : 'M14 13h7v4h-7z'} fill={colors.white} stroke={colors.stateRed} />
  </Svg>
);

/**
 * The `Record` type demands an entry for each `CardType`, so a new card type doesn't compile until
 * it has an icon here. The elements are created once and reused by all renders.
 */
const icons: Record<CardType | 'CVVHINT' | 'CVVHINTAMEX', ReactElement> = {
  VISA: <VisaIcon />,
  AMERICANEXPRESS: <AmexIcon />,
  MASTERCARD: <MastercardIcon />,
  DISCOVER: <DiscoverIcon />,
  CVVHINT: <CvvHint />,
  CVVHINTAMEX: <CvvHint isOnFront />,
};

interface CreditCardIconProps {
  type?: keyof typeof icons | null;
  style?: StyleProp<ViewStyle>;
}

/**
 * Without a type the box is empty but keeps its size of 24 by 24, and its test ID is "NONE".
 */
export const CreditCardIcon = ({ type, style }: CreditCardIconProps) => (
  <View testID={type ?? 'NONE'} style={[styles.box, style]}>
    {type && icons[type]}
  </View>
);

const styles = StyleSheet.create({
  box: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});
