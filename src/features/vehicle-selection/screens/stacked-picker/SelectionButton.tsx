import { Body } from '@/components/kv-mobile-components/typography';
import type { YmmeStep } from '../../api/identificationApi';
import { ChoiceRow } from '../../components/picker/ChoiceRow';
import type { YmmeSectionItem } from '../../state/ymmeRecords';
import type { YmmeNavigation } from '../../state/ymmeRoutes';
import { prepareSectionData } from './ymmeChoices';

interface SelectionButtonProps {
  type: YmmeStep;
  itemDetails: YmmeSectionItem;
  disabled: boolean;
  onButtonPress: (choice: YmmeNavigation) => void;
}

export const SelectionButton = ({ type, itemDetails, disabled, onButtonPress }: SelectionButtonProps) => (
  <ChoiceRow disabled={disabled} onPress={() => onButtonPress(prepareSectionData(type, itemDetails))}>
    <Body size={1}>{itemDetails.title}</Body>
  </ChoiceRow>
);
