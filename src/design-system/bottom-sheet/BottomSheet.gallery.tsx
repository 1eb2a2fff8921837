/*
 * Shows a sheet without `snapPoints`, which therefore takes the height of the `BottomSheetView`
 * inside it.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Text } from '../text/Text';
import { View } from '../view/View';
import { BottomSheet } from './BottomSheet';

/**
 * The sheet is dragged through gesture handlers, which need a `GestureHandlerRootView` above them.
 */
export default {
  'as high as its content': (
    <GestureHandlerRootView style={{ height: 320 }}>
      <Text>The page behind</Text>
      <BottomSheet>
        <BottomSheetView>
          <View padding={16} gap={2}>
            <Text variant="display-4">Choose a store</Text>
            <Text>Parts that a store has on its shelf are ready in 30 minutes.</Text>
          </View>
        </BottomSheetView>
      </BottomSheet>
    </GestureHandlerRootView>
  ),
};
