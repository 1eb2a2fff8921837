/*
 * Puts the address form into a bottom sheet that the parent opens and closes through a ref.
 * Opening turns off the swipe gesture of the parent navigator before the sheet expands, and the
 * wrapper's onClose turns it on again. The form gets readOrder as onSent and close as onSuccess,
 * while changeOrder reaches it with the other form props.
 */
import { useNavigation } from '@react-navigation/native';
import { type ComponentProps, type Ref, useImperativeHandle, useRef } from 'react';
import type { DynamicHeightBottomSheetHandle } from '@/components/kv-mobile-components/bottom-sheet/DynamicHeightBottomSheet';
import { AddressFormBottomSheetWrapper } from '../../components/address-form/AddressFormBottomSheetWrapper';
import { AddressFormContent } from '../../components/address-form/AddressFormContent';

interface AddressSheetProps extends Pick<
  ComponentProps<typeof AddressFormContent>,
  'initialAddress' | 'isBilling' | 'updateBillingWithShipping'
> {
  /** Runs one change at a time. */
  changeOrder: (change: () => Promise<void>) => Promise<void>;
  /** Loads the order again after its address was changed. */
  readOrder: () => Promise<void>;
  ref: Ref<DynamicHeightBottomSheetHandle>;
  title: string;
}

export function AddressSheet({ ref, title, readOrder, ...form }: AddressSheetProps) {
  const navigation = useNavigation();
  const sheet = useRef<DynamicHeightBottomSheetHandle>(null);
  const close = () => sheet.current?.close();
  /** A swipe must not close the checkout while an address is being typed. */
  const allowSwipe = (gestureEnabled: boolean) => navigation.getParent()?.setOptions({ gestureEnabled });
  // The parent gets this object and not the inner sheet's own handle, so it can't expand the sheet
  // without also turning off the swipe.
  useImperativeHandle(ref, () => ({
    expand: () => {
      allowSwipe(false);
      sheet.current?.expand();
    },
    close,
  }));

  return (
    <AddressFormBottomSheetWrapper bottomSheetRef={sheet} title={title} onClose={() => allowSwipe(true)}>
      <AddressFormContent
        {...form}
        navigation={navigation}
        submitButtonText="UPDATE"
        onSent={readOrder}
        onSuccess={close}
      />
    </AddressFormBottomSheetWrapper>
  );
}
