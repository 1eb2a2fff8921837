import { useBottomSheet } from '@gorhom/bottom-sheet';
import { BottomSheetHeaderView, type BottomSheetHeaderViewProps } from './BottomSheetHeaderView';

/** The header of a sheet inside a screen: its X closes the sheet around it. */
export function BottomSheetHeader(props: BottomSheetHeaderViewProps) {
  const { close } = useBottomSheet();
  return <BottomSheetHeaderView onClosePress={() => close()} {...props} />;
}
