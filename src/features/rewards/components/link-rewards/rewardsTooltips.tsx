/*
 * Holds the contents of two tooltips, which share the local `TooltipHeading` for their title row.
 * One is static text and leaves closing to the tooltip around it. The other closes that tooltip
 * itself, through `TooltipContext`, from its X and before it opens the programme rules.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { TooltipContext } from '@/components/kv-mobile-components/tooltips/Tooltip';
import {
  TooltipBodyContainer,
  TooltipBodyText,
} from '@/components/kv-mobile-components/tooltips/tooltipParts';
import { Caption } from '@/components/kv-mobile-components/typography';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { KV_REWARDS_PROGRAM_TERMS } from '@/core/constants';
import { Icon } from '@/design-system/icon/Icon';
import { Close } from '@/design-system/icons/icons';
import { Link } from '@/design-system/link/Link';
import { Text } from '@/design-system/text/Text';

/** The title row of a tooltip, with its close icon as `children`. */
const TooltipHeading = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text fontFamily="headline" size="112" weight="heavy" textCase="uppercase" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

/** Says where to find the rewards ID. Any press closes the tooltip, so the X is only an icon. */
export const LinkRewardsToolTip = () => (
  <>
    <TooltipHeading title="Where can I find my kestrova rewards id?">
      <Icon svg={Close} size={7} />
    </TooltipHeading>
    <TooltipBodyContainer>
      <TooltipBodyText>
        You may find your Kestrova Rewards Account ID number in your emails or physical card number.
      </TooltipBodyText>
    </TooltipBodyContainer>
  </>
);

/**
 * Explains the rewards programme, with a working close button and a link to the rules.
 */
export function RewardsProgramToolTip() {
  const navigation = useNavigation();
  const tooltip = useContext(TooltipContext);
  // Passes false to set the tooltip to hidden rather than flip its state. Without a context the
  // call is skipped.
  const hide = () => tooltip?.toggleToolTip(false);
  // Closes the tooltip first, then opens the terms; `navigation` goes along for the browser helper
  // to use.
  const openRules = () => {
    hide();
    openInAppBrowser({ url: KV_REWARDS_PROGRAM_TERMS, navigation });
  };
  // The padding of 8 enlarges the press area of the X, and the margin of -8 cancels it in the
  // layout, so the icon stays in place.
  return (
    <>
      <TooltipHeading title="What is it?">
        <Pressable role="button" aria-label="Close" onPress={hide} style={{ margin: -8, padding: 8 }}>
          <Icon svg={Close} size={7} />
        </Pressable>
      </TooltipHeading>
      <Caption>
        Terms may vary depending on location. See <Link onPress={openRules}>Reward Program Rules</Link> for
        more details.
      </Caption>
    </>
  );
}

/**
 * The limit of 75% makes a long title wrap and keeps room for the icon at the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 8 },
  title: { maxWidth: '75%' },
});
