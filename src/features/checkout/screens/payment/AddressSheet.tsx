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
  /** Shows the order as the address has made it. */
  readOrder: () => Promise<void>;
  ref: Ref<DynamicHeightBottomSheetHandle>;
  title: string;
}

/** Changes an address of the order. */
export function AddressSheet({ ref, title, readOrder, ...form }: AddressSheetProps) {
  const navigation = useNavigation();
  const sheet = useRef<DynamicHeightBottomSheetHandle>(null);
  const close = () => sheet.current?.close();
  /** While an address is typed, nobody swipes the checkout away. */
  const allowSwipe = (gestureEnabled: boolean) => navigation.getParent()?.setOptions({ gestureEnabled });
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
