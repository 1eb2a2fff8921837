/*
 * Presents an address form in a bottom sheet with one fixed look: a divider under the title, extra
 * room for the keyboard and 16 points of padding on the top and sides.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet } from 'react-native';
import {
  DynamicHeightBottomSheet,
  type DynamicHeightBottomSheetHandle,
} from '@/components/kv-mobile-components/bottom-sheet/DynamicHeightBottomSheet';

interface AddressFormBottomSheetWrapperProps {
  bottomSheetRef: Ref<DynamicHeightBottomSheetHandle>;
  title: string;
  onClose?: () => void;
  children: ReactNode;
}

/**
 * The title, `onClose` and the children reach the sheet through the spread; the ref is passed
 * separately.
 */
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
