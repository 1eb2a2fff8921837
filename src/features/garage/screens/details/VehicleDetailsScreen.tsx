import { useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { colors, KVPicker } from '@/components/kv-mobile-components';
import { Switch } from '@/components/kv-mobile-components/cards/Switch';
import { Body } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { backButtonAlert } from '../../components/forms/AlertBackButton';
import { FormTextField } from '../../components/forms/FormTextField';
import { SectionHeader } from '../../components/forms/SectionHeader';
import { useFormHeader } from '../../components/forms/useFormHeader';
import { VehicleCard } from '../../components/vehicle-card/VehicleCard';
import { toVehicleParams } from '../../state/garageRoutes';
import { DrivingConditions } from './DrivingConditions';
import { useVehicleDetails, type VehicleDetailsProps } from './useVehicleDetails';
import { mileageRates } from './vehicleDetailsForm';

const rateItems = mileageRates.map((rate) => ({ label: rate, value: rate }));

export function VehicleDetailsScreen(props: VehicleDetailsProps) {
  const { navigation } = props;
  const { form, vehicle, save, isSaving, isComplete } = useVehicleDetails(props);
  const { control } = form;
  const { field: rateType } = useController({ control, name: 'mileageRateType' });
  const { field: condition } = useController({ control, name: 'drivingCondition' });
  const { field: reminders } = useController({ control, name: 'sendIntervals' });
  useFormHeader(navigation, save, isSaving);

  return (
    <KeyboardAwareScrollView
      bottomOffset={80}
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <VehicleCard {...toVehicleParams(vehicle)} showShadow />
      <SectionHeader title="Mileage" />
      <FormTextField form={form} name="currentMileage" label="Current Mileage *" keyboardType="numeric" />
      <View style={styles.row}>
        <FormTextField
          form={form}
          name="mileageRate"
          label="Mileage Rate *"
          keyboardType="numeric"
          style={styles.rate}
        />
        <View style={styles.rateType}>
          <KVPicker.Chooser
            label="Per *"
            items={rateItems}
            index={mileageRates.indexOf(rateType.value)}
            onDone={(index) => rateType.onChange(mileageRates[index])}
            style={styles.chooser}
          />
        </View>
      </View>
      <SectionHeader title="Vehicle Information" />
      <FormTextField
        form={form}
        name="name"
        label="Nick Name"
        maxLength={20}
        maxLengthMessage="Vehicle name must be 20 characters or less"
      />
      <FormTextField
        form={form}
        name="color"
        label="Color"
        maxLength={20}
        maxLengthMessage="Color must be 20 characters or less"
      />
      <FormTextField
        form={form}
        name="vin"
        label="VIN Number"
        autoCapitalize="characters"
        autoCorrect={false}
      />
      <SectionHeader
        title="Driving Conditions"
        label="Please select the category that best suits your every day driving conditions."
      />
      <DrivingConditions value={condition.value} onChange={condition.onChange} />
      <SectionHeader title="Email Reminders" />
      <View style={styles.reminders}>
        <Body style={styles.remindersText}>
          Send me email reminders about this vehicle&apos;s service intervals.
        </Body>
        <Switch
          aria-label="Email Reminders"
          value={reminders.value}
          onValueChange={(value) => reminders.onChange(value)}
        />
      </View>
      <View>
        <Button
          size="large"
          disabled={!isComplete}
          loading={isSaving}
          onPress={save}
          attributes={{ accessibilityLabel: 'Save' }}
        >
          Save
        </Button>
        <Button
          variant="ghost"
          size="large"
          disabled={isSaving}
          onPress={() => backButtonAlert(navigation)}
          attributes={{ accessibilityLabel: 'Cancel' }}
        >
          Cancel
        </Button>
      </View>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 16, padding: 16, paddingBottom: 32 },
  row: { flexDirection: 'row', gap: 16 },
  rate: { flex: 6 },
  rateType: { flex: 4 },
  chooser: { height: 56 },
  reminders: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  remindersText: { flex: 1 },
});
