import type { ReactNode, Ref } from 'react';
import { StyleSheet } from 'react-native';
import {
  DynamicHeightBottomSheet,
  type DynamicHeightBottomSheetHandle,
} from '@/components/kv-mobile-components/bottom-sheet/DynamicHeightBottomSheet';

interface AddressFormBottomSheetWrapperProps {
  /** Opens and closes the sheet. */
  bottomSheetRef: Ref<DynamicHeightBottomSheetHandle>;
  title: string;
  onClose?: () => void;
  /** The form. */
  children: ReactNode;
}

/** A sheet for an address form. */
export const AddressFormBottomSheetWrapper = ({
  bottomSheetRef,
  ...sheet
}: AddressFormBottomSheetWrapperProps) => (
  <DynamicHeightBottomSheet
    ref={bottomSheetRef}
    showTitleDivider
    applyExtraPaddingToKeyboard
    contentContainerStyle={styles.content}
    {...sheet}
  />
);

const styles = StyleSheet.create({ content: { paddingTop: 16, paddingHorizontal: 16 } });
