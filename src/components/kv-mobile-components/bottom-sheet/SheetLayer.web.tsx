import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { hideSiblings } from '@/platform/screen-reader';
import { useIsTopSheet } from './ScreenWithSheets';
import type { SheetLayerProps } from './SheetLayerProps';

/**
 * To show a focused field, browsers scroll even containers with hidden overflow, and the user couldn't scroll those
 * back.
 */
function scrollBack({ target }: Event) {
  if (target instanceof HTMLElement && getComputedStyle(target).overflowY === 'hidden') target.scrollTop = 0;
}

/**
 * Hides a closed sheet and makes it inert, wherever the sheet library has left it. An open sheet takes the focus and
 * returns it when it closes.
 */
export function SheetLayer({ isOpen, title, children }: SheetLayerProps) {
  const layer = useRef<View>(null);
  const giveFocusBack = useRef<() => void>(undefined);
  useIsTopSheet(isOpen);

  useLayoutEffect(() => {
    const element = layer.current as unknown as HTMLElement;
    element.inert = !isOpen;
    // Not in an effect's cleanup: React restores the previous focus after those.
    giveFocusBack.current?.();
    giveFocusBack.current = isOpen ? hideSiblings(layer) : undefined;
    // Even if the focus is on a button that the sheet doesn't cover, such as one in the header.
    if (isOpen) element.focus({ preventScroll: true });
  }, [isOpen]);

  useEffect(() => {
    const element = layer.current as unknown as HTMLElement;
    element.addEventListener('scroll', scrollBack, true);
    return () => {
      element.removeEventListener('scroll', scrollBack, true);
      giveFocusBack.current?.();
    };
  }, []);

  return (
    <View
      ref={layer}
      pointerEvents="box-none"
      role={isOpen ? 'dialog' : undefined}
      aria-modal={isOpen}
      aria-label={title ?? 'Sheet'}
      tabIndex={-1}
      style={[StyleSheet.absoluteFill, styles.layer, !isOpen && styles.closed]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { outlineWidth: 0 },
  closed: { visibility: 'hidden' } as ViewStyle,
});
