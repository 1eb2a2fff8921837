/*
 * Fills a tooltip with a short note on the rewards terms and a link to the program rules. It
 * reaches the tooltip around it through context, so that following the link can close the tooltip
 * before the rules open in the in-app browser.
 */
import { useNavigation } from '@react-navigation/native';
import { useContext } from 'react';
import {
  TooltipBodyContainer,
  TooltipBodyText,
  ToolTipGotItLink,
  TooltipTitle,
  TooltipTitleContainer,
} from '@/components/kv-mobile-components/tooltips/tooltipParts';
import { TooltipContext } from '@/components/kv-mobile-components/tooltips/Tooltip';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { REWARDS_PROGRAM_RULES_URL } from '@/core/constants';
import { Link } from '@/design-system';

export function RewardsInfoTooltipContent() {
  const tooltip = useContext(TooltipContext);
  const navigation = useNavigation();
  const openRules = () => {
    // Told to close before the browser opens, so that the tooltip isn't still showing when the
    // customer comes back. The `?.` covers a context without a value, where the link just opens
    // the rules.
    tooltip?.toggleToolTip(false);
    openInAppBrowser({ url: REWARDS_PROGRAM_RULES_URL, navigation });
  };
  return (
    <>
      <TooltipTitleContainer>
        <TooltipTitle>WHAT IS IT?</TooltipTitle>
      </TooltipTitleContainer>
      <TooltipBodyContainer>
        <TooltipBodyText>
          Terms may vary depending on location. See <Link onPress={openRules}>Reward Program Rules.</Link>
        </TooltipBodyText>
        <ToolTipGotItLink />
      </TooltipBodyContainer>
    </>
  );
}
