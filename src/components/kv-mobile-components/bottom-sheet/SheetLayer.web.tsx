import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { hideSiblings } from '@/platform/screen-reader';
import { useIsTopSheet } from './ScreenWithSheets';
import type { SheetLayerProps } from './SheetLayerProps';

/** To show a focused field, a browser scrolls even what only hides the rest, and nobody could scroll that back. */
function scrollBack({ target }: Event) {
  if (target instanceof HTMLElement && getComputedStyle(target).overflowY === 'hidden') target.scrollTop = 0;
}

/**
 * A closed sheet is gone for eyes, fingers and keys, wherever the widget has left it. An open one has the focus, and gives
 * it back.
 */
export function SheetLayer({ isOpen, title, children }: SheetLayerProps) {
  const layer = useRef<View>(null);
  const giveFocusBack = useRef<() => void>(undefined);
  useIsTopSheet(isOpen);

  useLayoutEffect(() => {
    const element = layer.current as unknown as HTMLElement;
    element.inert = !isOpen;
    // Not in a clean-up: after those, React puts the focus back where it was.
    giveFocusBack.current?.();
    giveFocusBack.current = isOpen ? hideSiblings(layer) : undefined;
    // Also from a button that isn't covered, such as one in the header.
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
