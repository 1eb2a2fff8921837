import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetFooter,
  type BottomSheetFooterProps,
  useBottomSheet,
} from '@gorhom/bottom-sheet';
import { createContext, useContext, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/button/Button';
import { focusOnTitle } from '@/platform/screen-reader';
import { colors } from '../colors/colors';
import { BottomPanel } from '../modal/BottomPanel';
import { Title } from '../typography';
import { BottomSheetHeaderView, type BottomSheetHeaderViewProps } from './BottomSheetHeaderView';

interface SheetFrame {
  isOpen: boolean;
  title?: string;
  showTitleDivider?: boolean;
  onApply?: () => void;
  loading?: boolean;
  setFooterHeight: (height: number) => void;
}

/**
 * What the sheet shows around its content. Passed by context, because the sheet library remounts a render function
 * that changes.
 */
export const SheetFrameContext = createContext<SheetFrame>({ isOpen: false, setFooterHeight: () => {} });

/** The dimmed area behind the sheet. A press closes the sheet; screen readers use the close button instead. */
export const SheetBackdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    {...props}
    opacity={0.9}
    disappearsOnIndex={-1}
    appearsOnIndex={1}
    accessible={false}
    accessibilityRole={null}
    accessibilityLabel={null}
    accessibilityHint={null}
  />
);

/** The header of a sheet inside a screen. Its close button closes the sheet. */
export function BottomSheetHeader(props: BottomSheetHeaderViewProps) {
  const { close } = useBottomSheet();
  return <BottomSheetHeaderView onClosePress={() => close()} {...props} />;
}

/**
 * The part that stays in place while the content scrolls. Dragging it moves the sheet. Screen readers start at the
 * title.
 */
export function SheetTop() {
  const { isOpen, title, showTitleDivider } = useContext(SheetFrameContext);
  const start = useRef<View>(null);
  useEffect(() => {
    if (isOpen) focusOnTitle(start);
  }, [isOpen]);

  return (
    <>
      <BottomSheetHeader closeIconAccessibilityName="Close bottom sheet" />
      {!!title && (
        <View ref={start} accessible role="heading" style={styles.title}>
          <Title size={4} style={styles.titleText}>
            {title}
          </Title>
        </View>
      )}
      {!!title && showTitleDivider && <View style={styles.divider} />}
    </>
  );
}

export function SheetFooter(props: BottomSheetFooterProps) {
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

const styles = StyleSheet.create({
  title: { minHeight: 30, justifyContent: 'center', paddingHorizontal: 16, backgroundColor: colors.white },
  titleText: { paddingBottom: 12, fontSize: 18, lineHeight: 18, textAlign: 'center' },
  divider: { marginHorizontal: 16, borderBottomWidth: 1, borderBottomColor: colors.gray2 },
});
