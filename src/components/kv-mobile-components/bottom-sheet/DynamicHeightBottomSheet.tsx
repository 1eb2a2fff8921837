import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { type ScrollViewProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet } from '@/design-system/bottom-sheet/BottomSheet';
import { useBackListener } from '@/platform/back/useBackListener';
import { useKeyboardHeight } from '@/platform/keyboard';
import { useLayer } from '../elements/layers';
import { BottomSheetContext } from './BottomSheetContext';
import { SheetBackdrop, SheetFooter, SheetFrameContext, SheetTop } from './SheetFrame';
import { SheetLayer } from './SheetLayer';
import { sheetSettings } from './sheetSettings';
import { type SheetScroller, useFieldInSight } from './useFieldInSight';
import { useIsOnTop } from './useIsOnTop';
import { useSheetState } from './useSheetState';

export interface DynamicHeightBottomSheetHandle {
  expand: () => void;
  close: () => void;
}

interface DynamicHeightBottomSheetProps {
  ref?: Ref<DynamicHeightBottomSheetHandle>;
  children?: ReactNode;
  title?: string;
  showTitleDivider?: boolean;
  /** Adds the "APPLY" button. */
  onApply?: () => void;
  loading?: boolean;
  onClose?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  onContentSizeChange?: ScrollViewProps['onContentSizeChange'];
  /** Whether a drag on the content moves the sheet. */
  enableContentPanningGesture?: boolean;
  applyExtraPaddingToKeyboard?: boolean;
  checkoutPadding?: boolean;
}

/** Below the last line of the content. */
const SPACE = 30 + 16;
const CHECKOUT_SPACE = 300;
/** Between the highest sheet and the top of the screen. */
const TOP_GAP = 16;

/**
 * A sheet inside a screen, closed at first and as high as its content. The screen opens it through its handle, and is a
 * `ScreenWithSheets`.
 */
export function DynamicHeightBottomSheet({
  ref,
  children,
  title,
  showTitleDivider = false,
  onApply,
  loading = false,
  onClose,
  containerStyle,
  contentContainerStyle,
  onContentSizeChange,
  enableContentPanningGesture,
  applyExtraPaddingToKeyboard = false,
  checkoutPadding = false,
}: DynamicHeightBottomSheetProps) {
  const scroller = useRef<SheetScroller>(null);
  const { top, bottom } = useSafeAreaInsets();
  const [footerHeight, setFooterHeight] = useState(0);
  const { isUsed, isOpen, didClose, expand, close, sheetProps } = useSheetState({ onClose });
  const openKeyboardHeight = useKeyboardHeight();
  const keyboardHeight = isOpen ? openKeyboardHeight : 0;
  const coveredBottom = onApply ? footerHeight : bottom;
  const { onFocus, onScroll } = useFieldInSight(scroller, { keyboardHeight, footerHeight: coveredBottom });

  useLayer(close, isOpen);
  useImperativeHandle(ref, () => ({ expand, close }), [expand, close]);

  const isOnTop = useIsOnTop();
  // Listens anew at each opening, so that the newest sheet is asked first. A screen opened above the sheet comes before.
  useBackListener(close, isOpen && isOnTop);

  const getSpace = () => {
    if (checkoutPadding) return CHECKOUT_SPACE;
    if (keyboardHeight) return keyboardHeight + (applyExtraPaddingToKeyboard ? SPACE : 0);
    return coveredBottom + SPACE;
  };

  const frame = useMemo(
    () => ({ isOpen, title, showTitleDivider, onApply, loading, setFooterHeight }),
    [isOpen, title, showTitleDivider, onApply, loading],
  );
  const context = useMemo(() => ({ bottomSheetDidClose: didClose, isOpen }), [didClose, isOpen]);

  // A screen opens sooner without what most customers never see.
  if (!isUsed) return null;
  return (
    <SheetFrameContext value={frame}>
      <SheetLayer isOpen={isOpen} title={title}>
        <BottomSheet
          {...sheetSettings}
          {...sheetProps}
          topInset={top + TOP_GAP}
          enableContentPanningGesture={enableContentPanningGesture}
          keyboardBehavior="interactive"
          keyboardBlurBehavior="restore"
          containerStyle={containerStyle}
          handleComponent={SheetTop}
          backdropComponent={isOpen ? SheetBackdrop : undefined}
          footerComponent={SheetFooter}
        >
          <BottomSheetScrollView
            ref={scroller}
            keyboardShouldPersistTaps="handled"
            // Where the Tab key brings a field in a browser: clear of the footer.
            style={{ scrollPaddingBottom: coveredBottom } as ViewStyle}
            onFocus={onFocus}
            onScroll={onScroll}
            onContentSizeChange={onContentSizeChange}
          >
            {/* A view of its own, as browsers don't tell the scroll view of a change in its padding. */}
            <View style={[contentContainerStyle, { paddingBottom: getSpace() }]}>
              <BottomSheetContext value={context}>{children}</BottomSheetContext>
            </View>
          </BottomSheetScrollView>
        </BottomSheet>
      </SheetLayer>
    </SheetFrameContext>
  );
}
