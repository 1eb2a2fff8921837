/** Takes presses inside a sheet, where the gestures of the sheet may keep them from an ordinary touchable. */
export { TouchableOpacity as SheetTouchable } from '@gorhom/bottom-sheet';
