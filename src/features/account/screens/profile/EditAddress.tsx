/*
 * Edits the home address, using the address fields of the checkout. The form starts with the
 * address from the store, and the parent gets the edited values through `onSavedButtonClick`.
 * Nothing is sent from here.
 */
import { FORMGROUPTYPES } from '@/components/kv-mobile-components/form-fields/formFields';
import { toZip5 } from '@/core/formatters';
import { customerAddressInfo } from '@/core/session/userSlice';
import { useStates } from '@/core/session/useStates';
import { useAppSelector } from '@/core/store/hooks';
import { AddressFields } from '@/features/checkout/components/address-form/AddressFields';
import type { locationFields } from '@/features/checkout/state/addresses';
import { showAlert } from '@/platform/alert';
import { Modes } from '../../state/modes';
import { UpdateButton } from './UpdateButton';
import { type EditorProps, useProfileForm } from './useProfileForm';

export function EditAddress({ onSavedButtonClick }: EditorProps) {
  const home = useAppSelector(customerAddressInfo);
  // A missing street, city or state starts as an empty text. The postal code is reduced by
  // `toZip5` first.
  const form = useProfileForm<(typeof locationFields)[number]>({
    mode: Modes.EDIT_ADDRESS_MODE,
    formGroup: FORMGROUPTYPES.ADDRESSFIELDS,
    initialValues: {
      address1: home.address1 ?? '',
      address2: home.address2,
      city: home.city ?? '',
      state: home.state ?? '',
      postalCode: toZip5(home.postalCode),
    },
  });
  // An empty list stands in as long as there are no states.
  const states = useStates(form.isOpen, showAlert) ?? [];

  function submit() {
    // Blurs the fields before the parent starts to save.
    form.blurAllFields();
    onSavedButtonClick({ address: form.values });
  }

  return (
    <AddressFields form={form} states={states}>
      <UpdateButton isEnabled={form.isComplete} onPress={submit} />
    </AddressFields>
  );
}
