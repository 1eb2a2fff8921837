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
import { type SheetScroller, useKeepFieldVisible } from './useKeepFieldVisible';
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
  /** Adds an "APPLY" button. */
  onApply?: () => void;
  loading?: boolean;
  onClose?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  onContentSizeChange?: ScrollViewProps['onContentSizeChange'];
  /** Whether dragging the content moves the sheet. */
  enableContentPanningGesture?: boolean;
  applyExtraPaddingToKeyboard?: boolean;
  checkoutPadding?: boolean;
}

/** Space below the content. */
const SPACE = 30 + 16;
const CHECKOUT_SPACE = 300;
/** The minimum distance between a sheet and the top of the screen. */
const TOP_GAP = 16;

/**
 * A sheet inside a `ScreenWithSheets`, as high as its content. It is closed at first, and the screen opens it through
 * its ref.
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
  const { wasOpened, isOpen, didClose, expand, close, sheetProps } = useSheetState({ onClose });
  const openKeyboardHeight = useKeyboardHeight();
  const keyboardHeight = isOpen ? openKeyboardHeight : 0;
  const coveredBottom = onApply ? footerHeight : bottom;
  const { onFocus, onScroll } = useKeepFieldVisible(scroller, {
    keyboardHeight,
    footerHeight: coveredBottom,
  });

  useLayer(close, isOpen);
  useImperativeHandle(ref, () => ({ expand, close }), [expand, close]);

  const isOnTop = useIsOnTop();
  // Subscribes at each opening, so that the sheet opened last handles Back first. A screen above the sheet handles Back
  // before the sheet does.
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

  // The content is first rendered when the sheet is opened, so that the screen opens faster.
  if (!wasOpened) return null;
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
            // In a browser, keeps fields that get the focus with the Tab key above the footer.
            style={{ scrollPaddingBottom: coveredBottom } as ViewStyle}
            onFocus={onFocus}
            onScroll={onScroll}
            onContentSizeChange={onContentSizeChange}
          >
            {/* A separate view, as browsers report no content size change when only the padding changes. */}
            <View style={[contentContainerStyle, { paddingBottom: getSpace() }]}>
              <BottomSheetContext value={context}>{children}</BottomSheetContext>
            </View>
          </BottomSheetScrollView>
        </BottomSheet>
      </SheetLayer>
    </SheetFrameContext>
  );
}
