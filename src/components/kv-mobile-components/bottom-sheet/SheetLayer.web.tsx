import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SheetLayerProps } from './SheetLayerProps';

/**
 * A closed sheet waits below the screen, where the Tab key would find its fields and make the browser scroll there.
 * An open one has the focus, and gives it back.
 */
export function SheetLayer({ isOpen, title, children }: SheetLayerProps) {
  const layer = useRef<View>(null);
  const opener = useRef<Element>(null);

  useLayoutEffect(() => {
    const element = layer.current as unknown as HTMLElement;
    const { activeElement, body } = document;
    const isFocusFree = activeElement === body || element.contains(activeElement);
    element.inert = !isOpen;
    if (isOpen) {
      opener.current = activeElement;
      element.focus({ preventScroll: true });
    } else if (isFocusFree && opener.current instanceof HTMLElement) opener.current.focus();
  }, [isOpen]);

  return (
    <View
      ref={layer}
      pointerEvents="box-none"
      role={isOpen ? 'dialog' : undefined}
      aria-modal={isOpen}
      aria-label={title}
      tabIndex={-1}
      style={[StyleSheet.absoluteFill, styles.layer]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ layer: { outlineWidth: 0 } });
