import {
  TooltipBodyContainer,
  TooltipBodyText,
} from '@/components/kv-mobile-components/tooltips/tooltipParts';
import { Close } from '@/design-system/icons/icons';
import { Icon } from '@/design-system/icon/Icon';
import { TooltipHeading } from './TooltipHeading';

/** Says where the rewards ID stands. The tooltip around it closes at any press, so its X is only a picture. */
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
