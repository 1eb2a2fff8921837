import { useContext, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { focusOnTitle } from '@/platform/screen-reader';
import { colors } from '../colors/colors';
import { Title } from '../typography';
import { BottomSheetHeader } from './BottomSheetHeader';
import { SheetFrameContext } from './SheetFrameContext';

/** Stays in place while the content scrolls, and pulls the sheet. A screen reader begins at the title. */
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

const styles = StyleSheet.create({
  title: { minHeight: 30, justifyContent: 'center', paddingHorizontal: 16, backgroundColor: colors.white },
  titleText: { paddingBottom: 12, fontSize: 18, lineHeight: 18, textAlign: 'center' },
  divider: { marginHorizontal: 16, borderBottomWidth: 1, borderBottomColor: colors.gray2 },
});
