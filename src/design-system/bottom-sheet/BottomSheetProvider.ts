/** Hosts the sheets that are opened from code, above everything it goes around. */
export { BottomSheetModalProvider as BottomSheetProvider } from '@gorhom/bottom-sheet';
