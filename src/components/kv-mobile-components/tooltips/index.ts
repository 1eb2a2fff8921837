export { Tooltip } from './Tooltip';
export { TooltipBodyContainer } from './TooltipBodyContainer';
export { TooltipBodyText } from './TooltipBodyText';
export { ToolTipGotItLink } from './ToolTipGotItLink';
export { TooltipNewBadge } from './TooltipNewBadge';
export { TooltipTitle } from './TooltipTitle';
export { TooltipTitleContainer } from './TooltipTitleContainer';
export { TooltipTrigger } from './TooltipTrigger';
