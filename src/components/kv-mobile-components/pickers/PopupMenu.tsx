import { type ComponentProps, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { arrowKeys } from '@/platform/arrow-keys';
import { focusOn } from '@/platform/screen-reader';
import { colors } from '../colors/colors';
import { AnchoredLayer, type Frame } from '../elements/AnchoredLayer';

const ITEM_HEIGHT = 48;
const MIN_WIDTH = 200;
const MARGIN = 8;

interface PopupMenuProps extends Pick<ComponentProps<typeof AnchoredLayer>, 'anchor'> {
  labels: string[];
  chosen?: string;
  onChoose: (position: number) => void;
  onDismiss: () => void;
}

/**
 * Opens below its anchor, or above it where there is more room. The selected item gets the focus, or else the first
 * one.
 */
export function PopupMenu({ anchor, labels, chosen, onChoose, onDismiss }: PopupMenuProps) {
  const start = useRef<View>(null);
  const startAt = Math.max(labels.indexOf(chosen ?? ''), 0);
  const window = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();

  const getMenuPosition = ({ x, y, width, height }: Frame) => {
    const menuHeight = labels.length * ITEM_HEIGHT;
    const above = y - top - MARGIN;
    const below = window.height - bottom - MARGIN - y - height;
    const opensUp = below < menuHeight && above > below;
    const menuWidth = Math.max(width, MIN_WIDTH);
    return {
      // The anchor may be partly scrolled out of view.
      left: Math.max(MARGIN, Math.min(x, window.width - MARGIN - menuWidth)),
      width: menuWidth,
      maxHeight: opensUp ? above : below,
      ...(opensUp ? { bottom: window.height - y } : { top: y + height }),
    };
  };

  return (
    <AnchoredLayer
      anchor={anchor}
      onPressBeside={onDismiss}
      onClose={onDismiss}
      onShow={() => focusOn(start)}
    >
      {(frame) => (
        <ScrollView
          role="menu"
          {...arrowKeys('menuitem')}
          // If a field behind the menu still has the focus, the first press would only close the keyboard.
          keyboardShouldPersistTaps="handled"
          // On a phone, the selected item may be far down the list. Browsers scroll to the focused item by
          // themselves.
          contentOffset={{ x: 0, y: Math.max(startAt - 1, 0) * ITEM_HEIGHT }}
          style={[styles.menu, getMenuPosition(frame)]}
        >
          {labels.map((label, position) => (
            <Pressable
              key={`${position} ${label}`}
              ref={position === startAt ? start : undefined}
              role="menuitem"
              // Screen readers use `aria-current` in a browser and `aria-selected` on a phone.
              aria-current={label === chosen}
              accessibilityState={{ selected: label === chosen }}
              android_ripple={{ borderless: false }}
              onPress={() => onChoose(position)}
              style={({ pressed }) => [styles.item, pressed && styles.pressed]}
            >
              <Text style={[styles.label, label === chosen && styles.chosen]}>{label}</Text>
            </Pressable>
          ))}
        </ScrollView>
      )}
    </AnchoredLayer>
  );
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    borderRadius: 4,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
  },
  item: { minHeight: ITEM_HEIGHT, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  pressed: { backgroundColor: colors.gray1 },
  label: { fontSize: 14, lineHeight: 20, color: colors.black },
  chosen: { fontWeight: '700' },
});
