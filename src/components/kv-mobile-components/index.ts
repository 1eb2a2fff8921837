// The shared components that features use on top of the design system.
export { BaseContext, elements } from './baseElements';
export { CollapsibleSection } from './cards/CollapsibleSection';
export { KVCard } from './cards/KVCard';
export { KVRadioButton } from './cards/KVRadioButton';
export { colors } from './colors/colors';
export { default as KVMessageTile } from './elements/KVMessageTile';
export { LinkButton } from './elements/LinkButton';
export { default as LinkText } from './elements/LinkText';
export { default as SharedButton } from './elements/SharedButton';
export { default as SharedImage } from './elements/SharedImage';
export { default as SharedSimpleList } from './elements/SharedSimpleList';
export { default as SharedTextField } from './elements/SharedTextField';
export { default as SharedTextInput } from './elements/SharedTextInput';
export { default as SharedView } from './elements/SharedView';
export { KVIconList, KVIconList as KVIcon } from './icons/KVIconList';
export { default as SharedIcon } from './icons/SharedIcon';
export { default as ContentLoader } from './loading/ContentLoader';
export { LoadingOverlay } from './loading/LoadingOverlay';
export { KVPicker } from './pickers/KVPicker';
export { default as FloatingLabelTextField } from './text-field/FloatingLabelTextField';
export { Tooltip } from './tooltips/Tooltip';
export {
  TooltipBodyContainer,
  TooltipBodyText,
  ToolTipGotItLink,
  TooltipNewBadge,
  TooltipTitle,
  TooltipTitleContainer,
  TooltipTrigger,
} from './tooltips/tooltipParts';
