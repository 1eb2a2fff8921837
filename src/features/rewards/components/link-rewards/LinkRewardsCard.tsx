/*
 * Frames `LinkRewardsButtons` in a bordered card under a two-part headline. `bold` and `placement`
 * pass straight through to the buttons, while `style` applies to the card itself.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Text } from '@/design-system/text/Text';
import { LinkRewardsButtons, type LinkRewardsButtonsProps } from './LinkRewardsButtons';

/**
 * `isBottomSheet` is left out of the pick, so it keeps its default of false and a press on a
 * button navigates without going back first.
 */
interface LinkRewardsCardProps extends Pick<LinkRewardsButtonsProps, 'bold' | 'placement'> {
  style?: StyleProp<ViewStyle>;
}

/** Invites a customer without rewards to link or create a rewards account. */
export const LinkRewardsCard = ({ style, bold, placement }: LinkRewardsCardProps) => (
  <View style={[styles.card, style]}>
    <Text fontFamily="headline" size="112" textCase="uppercase" align="center" style={styles.heading}>
      Add Kestrova Rewards to your account &{' '}
      <Text fontFamily="headline" size="112" textCase="uppercase" weight="bold" color="accent">
        {'start\u00a0saving!'}
      </Text>
    </Text>
    <LinkRewardsButtons bold={bold} placement={placement} />
  </View>
);

/**
 * Android draws the shadow from `elevation`, iOS from the `shadow` properties, so a change of
 * depth needs both.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginVertical: 8,
    padding: 16,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.gray2,
    backgroundColor: colors.white,
    elevation: 2,
    shadowColor: colors.darkBlack,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.2,
    shadowRadius: 2,
  },
  heading: { marginBottom: 12 },
});
