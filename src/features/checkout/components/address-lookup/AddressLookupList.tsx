/*
 * Shows address suggestions under the street field and handles a press on one of them.
 * `useAddressLookupList` turns the query into items and processes the pressed one; this component
 * places the lines, reports the list's size to the parent and announces the number of suggestions.
 * A container opens further suggestions in the same list, while any other item is fetched through
 * the parent's `fill`. Without items nothing is rendered, but the parent is still told that the
 * list takes no space.
 */
import { useEffect, useEffectEvent } from 'react';
import { type LayoutChangeEvent, type LayoutRectangle, StyleSheet, View } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { Body } from '@/components/kv-mobile-components/typography';
import { announceSuggestions } from '@/components/kv-mobile-components/utilities/announceSuggestions';
import { keepFocus } from '@/platform/screen-reader';
import type { AddressLookupItem, LookupAddress } from '../../api/addressLookupApi';
import { getSemiBoldStringSets } from './getSemiBoldStringSets';
import { useAddressLookupList } from './useAddressLookupList';

interface LineItemProps {
  item: AddressLookupItem;
  onPress: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
}

/**
 * The bold and plain parts are nested in one `Body`, so they are cut off together after one line.
 * The label gives screen readers the whole text instead of the parts. The text's maximum width of
 * 90% leaves room for the caret of a container.
 */
const AddressLookupLineItem = ({ item, onPress, onFocus, onBlur }: LineItemProps) => (
  <NativeTouchable
    onPress={onPress}
    style={styles.line}
    attributes={{
      accessibilityRole: 'button',
      accessibilityLabel: item.Text,
      testID: `address-lookup-${item.Id}`,
      onFocus,
      onBlur,
    }}
  >
    <Body numberOfLines={1} color={colors.black} style={styles.text}>
      {getSemiBoldStringSets(item).map(({ bold, str }, index) => (
        <Body key={index} bold={bold}>
          {str}
        </Body>
      ))}
    </Body>
    {item.Type === 'Container' && <SharedIcon icon={KVIconList.caretRight} size={22} color={colors.gray5} />}
  </NativeTouchable>
);

interface AddressLookupListProps {
  /** The typed street. Empty if the field has another value, such as a selected address. */
  addressQuery: string;
  /** The values of the other address fields. */
  otherLines: string;
  /**
   * Handled by `useAddressLookupList`, together with the query and `onAddressSelect`.
   */
  hide: boolean;
  /** The position of the street field, which is above the list. */
  layout: LayoutRectangle;
  onAddressSelect: (address: LookupAddress) => void;
  /** Runs the request for the selected address. */
  fill: (fetch: () => Promise<void>) => Promise<void>;
  onShowResults?: () => void;
  onLayout?: (event: Pick<LayoutChangeEvent['nativeEvent'], 'layout'>) => void;
  /** Called when the keyboard focus enters or leaves the list. */
  onFocus?: () => void;
  onBlur?: () => void;
}

/** The suggestions below the street field. */
export function AddressLookupList({
  layout,
  fill,
  onShowResults,
  onLayout,
  onFocus,
  onBlur,
  ...lookup
}: AddressLookupListProps) {
  const { items, onAddressPress } = useAddressLookupList(lookup);
  // Ignores a press while an earlier one is still being handled. `fill` can't do this alone,
  // because opening a container doesn't go through it.
  const [choose] = useOneAtATime();
  const isShown = items.length > 0;
  // A list that renders nothing sends no layout event, so an empty layout is reported by hand.
  // `useStreetLookup` takes a height of 0 as no list and drops the form's minimum height;
  // otherwise the form would stay stretched.
  const notifyParent = useEffectEvent(() => {
    if (isShown) onShowResults?.();
    else onLayout?.({ layout: { x: 0, y: 0, width: 0, height: 0 } });
  });
  // Runs when the list appears or disappears, not when its items change, so further typing doesn't
  // scroll the form again.
  useEffect(() => notifyParent(), [isShown]);
  const { length } = items;
  // Depends on the number alone: going from 3 to 5 suggestions is announced, but 5 different ones
  // in place of 5 are not.
  useEffect(() => {
    if (length > 0) announceSuggestions(length);
  }, [length]);

  const press = async (item: AddressLookupItem) => {
    // The list then shows the addresses of the container.
    if (item.Type === 'Container') return onAddressPress(item);
    // Called before the request, while the pressed line is still there. The function it returns
    // runs once `fill` has resolved.
    const restoreFocus = keepFocus();
    await fill(() => onAddressPress(item));
    restoreFocus();
  };

  if (!isShown) return null;
  // The list starts at the lower edge of the street field: with `y` 120.4 and height 56, `top` is
  // 176.4, rounded to 176. It is positioned absolutely, so it covers the fields below without
  // moving them.
  return (
    <View
      testID="address-lookup"
      onLayout={({ nativeEvent }) => onLayout?.(nativeEvent)}
      style={[styles.list, { top: Math.round(layout.y + layout.height), right: Math.round(layout.x) }]}
    >
      {items.map((item) => (
        <AddressLookupLineItem
          key={item.Id}
          item={item}
          onPress={() => void choose(() => press(item))}
          onFocus={onFocus}
          onBlur={onBlur}
        />
      ))}
    </View>
  );
}

/**
 * `elevation` raises the list on Android; the shadow offset, opacity and radius apply to iOS.
 */
const styles = StyleSheet.create({
  list: {
    position: 'absolute',
    zIndex: 10,
    width: '100%',
    backgroundColor: colors.white,
    elevation: 10,
    shadowColor: colors.darkBlack,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.2,
    shadowRadius: 4,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray1,
  },
  text: { maxWidth: '90%' },
});
