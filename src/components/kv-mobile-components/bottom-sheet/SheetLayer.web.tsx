import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SheetLayerProps } from './SheetLayerProps';

/** To show a focused field, a browser scrolls even what only hides the rest, and nobody could scroll that back. */
function scrollBack({ target }: Event) {
  if (target instanceof HTMLElement && getComputedStyle(target).overflowY === 'hidden') target.scrollTop = 0;
}

/** Takes what stands beside the sheet out of the Tab key's reach. Returns what gives it back. */
function coverNeighbours(element: HTMLElement) {
  const covered = [...(element.parentElement?.children ?? [])].filter(
    (neighbour): neighbour is HTMLElement =>
      neighbour instanceof HTMLElement && neighbour !== element && !neighbour.inert,
  );
  for (const neighbour of covered) neighbour.inert = true;
  return () => {
    for (const neighbour of covered) neighbour.inert = false;
  };
}

/**
 * A closed sheet waits below the screen, where the Tab key would find its fields and make the browser scroll there.
 * An open one has the focus, and gives it back.
 */
export function SheetLayer({ isOpen, title, children }: SheetLayerProps) {
  const layer = useRef<View>(null);

  useLayoutEffect(() => {
    const element = layer.current as unknown as HTMLElement;
    element.inert = !isOpen;
    if (!isOpen) return undefined;
    const opener = document.activeElement;
    element.focus({ preventScroll: true });
    const uncoverNeighbours = coverNeighbours(element);
    return () => {
      const { activeElement, body } = document;
      uncoverNeighbours();
      const isFocusFree = activeElement === body || element.contains(activeElement);
      if (isFocusFree && opener instanceof HTMLElement) opener.focus();
    };
  }, [isOpen]);

  useEffect(() => {
    const element = layer.current as unknown as HTMLElement;
    element.addEventListener('scroll', scrollBack, true);
    return () => element.removeEventListener('scroll', scrollBack, true);
  }, []);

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
