/*
 * Draws the APPLY button in the sheet library's footer when the context has an `onApply`, and
 * reports the panel's measured height through `setFooterHeight`.
 */
import { BottomSheetFooter, type BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { useContext } from 'react';
import { Button } from '@/design-system/button/Button';
import { BottomPanel } from '../modal/BottomPanel';
import { SheetFrameContext } from './SheetFrameContext';

export function SheetFooter(props: BottomSheetFooterProps) {
  // Without `onApply` there is no panel, so no height is reported. While `loading`, the button
  // gets no press handler.
  const { onApply, loading, setFooterHeight } = useContext(SheetFrameContext);
  return (
    <BottomSheetFooter {...props}>
      {onApply && (
        <BottomPanel onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}>
          <Button
            variant="primary"
            size="large"
            textStyle={{ fontSize: 16 }}
            loading={loading}
            onPress={loading ? undefined : onApply}
          >
            APPLY
          </Button>
        </BottomPanel>
      )}
    </BottomSheetFooter>
  );
}
