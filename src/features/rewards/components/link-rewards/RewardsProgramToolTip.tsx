/*
 * Renders the content of a tooltip that has its own close button and a link to the programme
 * rules. Both controls reach the surrounding tooltip through `TooltipContext`.
 */
import { useNavigation } from '@react-navigation/native';
import { useContext } from 'react';
import { Pressable } from 'react-native';
import { TooltipContext } from '@/components/kv-mobile-components/tooltips/Tooltip';
import { Caption } from '@/components/kv-mobile-components/typography';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { KV_REWARDS_PROGRAM_TERMS } from '@/core/constants';
import { Close, Icon, Link } from '@/design-system';
import { TooltipHeading } from './TooltipHeading';

/** Explains the rewards programme. */
export function RewardsProgramToolTip() {
  const navigation = useNavigation();
  const tooltip = useContext(TooltipContext);
  // With a null context the optional call does nothing, so the content can also render outside a
  // tooltip.
  const hide = () => tooltip?.toggleToolTip(false);
  const openRules = () => {
    // Hides the tooltip before the browser opens, so that it isn't still showing when the customer
    // returns.
    hide();
    openInAppBrowser({ url: KV_REWARDS_PROGRAM_TERMS, navigation });
  };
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
