import { StyleSheet, View } from 'react-native';
import { getHeaderIcon } from '../../../components/picker/getHeaderIcon';
import { PickerHeader } from '../../../components/picker/PickerHeader';
import type { YmmeModel } from '../../../state/ymmeRecords';
import type { SectionTitle } from '../state/sections';
import { useYMMEConfig } from '../state/useYMMEConfig';
import { prepareDisplayNameFromYMMEModel } from '../state/ymmeChoices';
import { ChipBarAces } from './ChipBarAces';
import { YmmeSectionBar } from './YmmeSectionBar';

interface YmmeNavigationHeaderProps {
  activeSection: SectionTitle;
  /** Closes the picker. */
  goBack: () => void;
  onSectionChange: (section: SectionTitle) => void;
  currentYmmeModel: YmmeModel;
  vehicleType: string;
  setVehicleType: (type: string) => void;
}

export function YmmeNavigationHeader({
  activeSection,
  goBack,
  onSectionChange,
  currentYmmeModel,
  vehicleType,
  setVehicleType,
}: YmmeNavigationHeaderProps) {
  const { ymmeSections, isVehicleTypeVisible } = useYMMEConfig({ vehicleType });
  const previousSection = ymmeSections[ymmeSections.indexOf(activeSection) - 1];
  const isFirst = activeSection === 'Year';
  const onBack = () => (previousSection ? onSectionChange(previousSection) : goBack());

  return (
    <PickerHeader
      section={activeSection}
      subtitle={prepareDisplayNameFromYMMEModel(currentYmmeModel)}
      backButton={getHeaderIcon(isFirst, onBack, activeSection)}
    >
      <View style={styles.below}>
        {isFirst && isVehicleTypeVisible && (
          <ChipBarAces vehicleType={vehicleType} setVehicleType={setVehicleType} />
        )}
        <YmmeSectionBar
          activeSection={activeSection}
          onSectionPress={onSectionChange}
          vehicleType={vehicleType}
        />
      </View>
    </PickerHeader>
  );
}

const styles = StyleSheet.create({ below: { paddingHorizontal: 16 } });
