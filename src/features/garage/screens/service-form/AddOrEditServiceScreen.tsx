import { useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { colors, KVPicker } from '@/components/kv-mobile-components';
import { parseDate } from '@/components/kv-mobile-components/pickers/dates';
import { formatDay } from '@/core/days';
import { Button } from '@/design-system';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { backButtonAlert } from '../../components/forms/AlertBackButton';
import { ExpandableView } from '../../components/forms/ExpandableView';
import { FormTextField } from '../../components/forms/FormTextField';
import { useFormHeader } from '../../components/forms/useFormHeader';
import { VehicleCard } from '../../components/vehicle-card/VehicleCard';
import { getFirstServiceYear } from '../../state/filterServices';
import { actionFilters } from '../../state/serviceActions';
import { AdditionalDetails } from './AdditionalDetails';
import { type AddOrEditServiceProps, useServiceForm } from './useServiceForm';

/** The form for a new or an existing service. */
export function AddOrEditServiceScreen(props: AddOrEditServiceProps) {
  const { navigation, route } = props;
  const { form, save, isSaving, isExpanded, toggleExpanded } = useServiceForm(props);
  const { field: date } = useController({ control: form.control, name: 'dateCompleted' });
  const { field: action, fieldState: actionState } = useController({ control: form.control, name: 'action' });
  useFormHeader(navigation, save, isSaving);
  const today = parseDate();

  return (
    <KeyboardAwareScrollView bottomOffset={120} keyboardShouldPersistTaps="handled" style={styles.screen}>
      <View style={styles.panel}>
        <VehicleCard {...route.params} />
        <FormTextField
          form={form}
          name="itemName"
          label="Item Name *"
          accessibilityLabel="itemNameFloatingLabelTextField"
        />
        <KVPicker.Date
          label="Date *"
          value={date.value}
          formatDisplayDate={(day) => formatDay(day, 'MM/DD/YYYY')}
          minDate={new Date(getFirstServiceYear(route.params.vehicleYear), 0, 1)}
          maxDate={today}
          style={styles.chooser}
          onDone={date.onChange}
        />
        <FormTextField
          form={form}
          name="mileage"
          label="Mileage *"
          keyboardType="number-pad"
          normalize={(text) => text.replace(/\D/g, '')}
          accessibilityLabel="mileageFloatingLabelTextField"
        />
        {/* Keeps the error message right below the field. */}
        <View>
          <KVPicker.Chooser
            label="Action *"
            items={actionFilters}
            index={actionFilters.findIndex(({ value }) => value === action.value)}
            unselectedText="Select Action"
            style={styles.chooser}
            errorMessage={actionState.error?.message}
            onDone={(index) => {
              action.onChange(actionFilters[index]?.value);
              form.clearErrors('action');
            }}
          />
        </View>
        <FormTextField
          form={form}
          name="additionalInfo"
          label="Notes"
          accessibilityLabel="notesFloatingLabelTextField"
          multiline
          textAlignVertical="top"
          textInputContainerStyle={styles.notes}
          textInputStyle={styles.notesText}
        />
      </View>
      <View style={styles.panel}>
        <ExpandableView
          headerTitle="Additional Details (optional)"
          isExpanded={isExpanded}
          onPress={toggleExpanded}
        >
          <AdditionalDetails form={form} />
        </ExpandableView>
      </View>
      <View style={styles.buttons}>
        <Button size="large" loading={isSaving} onPress={save}>
          SAVE
        </Button>
        <Button variant="ghost" size="large" disabled={isSaving} onPress={() => backButtonAlert(navigation)}>
          Cancel
        </Button>
      </View>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.gray1 },
  panel: { gap: 16, marginBottom: 32, padding: 16, backgroundColor: colors.white },
  chooser: { height: 56 },
  notes: { height: 140 },
  notesText: { height: 120, paddingTop: 16 },
  buttons: { paddingHorizontal: 16, paddingBottom: 32 },
});
