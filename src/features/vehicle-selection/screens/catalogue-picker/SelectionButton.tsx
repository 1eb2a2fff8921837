import { StyleSheet, View } from 'react-native';
import { Body } from '@/components/kv-mobile-components/typography';
import { Checkmark, Icon } from '@/design-system';
import { ChoiceRow } from '../../components/picker/ChoiceRow';
import type { YmmeModel, YmmeSectionItem } from '../../state/ymmeRecords';
import { prepareAcesSectionData } from './state/ymmeChoices';

interface SelectionButtonProps {
  /** The current section, such as "Make". */
  type: string;
  itemDetails: YmmeSectionItem;
  isSelected: boolean;
  disabled: boolean;
  onButtonPress: (choice: YmmeModel) => void;
}

export const SelectionButton = ({
  type,
  itemDetails,
  isSelected,
  disabled,
  onButtonPress,
}: SelectionButtonProps) => (
  <ChoiceRow
    isSelected={isSelected}
    disabled={disabled}
    onPress={() => onButtonPress(prepareAcesSectionData(type, itemDetails))}
  >
    <View style={styles.mark}>{isSelected && <Icon svg={Checkmark} size={6} color="accent" />}</View>
    <Body size={1} bold={isSelected} style={styles.title}>
      {itemDetails.title}
    </Body>
  </ChoiceRow>
);

const styles = StyleSheet.create({
  mark: { width: 24, height: 24, marginRight: 12 },
  title: { flex: 1 },
});
