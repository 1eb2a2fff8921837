/*
 * Renders the cart lines as a `SectionList` with one section per vehicle, between a header and a
 * footer that scroll along. Each mounted row registers its view in a map, which `ScrollAnchor`
 * reads to measure rows when their order changes. `useScrollToRejectedLine` supplies the list's
 * ref and further list props, based on the errors of the last checkout. The footer waits for a
 * second, deferred render.
 */
import { type ReactElement, useCallback, useDeferredValue, useState } from 'react';
import { type HostInstance, SectionList, type SectionListRenderItem, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { MESSAGE_HEIGHT } from '@/components/kv-mobile-components/modal/StickyBottom';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { CartProductItem, type LineActions } from '../../components/line/CartProductItem';
import type { CartItem, FullCartData } from '../../state/cartRecords';
import type { CartSection } from '../../state/cartSections';
import { type CartLineErrors, getLineKey, type VerificationErrors } from '../../state/lineErrors';
import { ScrollAnchor } from './ScrollAnchor';
import { useScrollToRejectedLine } from './useScrollToRejectedLine';

/**
 * The vehicle of the lines below. It may need two lines of text: the engine comes last, and may be all that tells two
 * trucks apart.
 */
export const CartProductSection = ({ sectionName }: { sectionName: string }) => (
  <Subtitle size={2} bold role="heading" numberOfLines={2} style={styles.title}>
    {sectionName}
  </Subtitle>
);

/**
 * `bottomInset` is used twice: as padding, so that the last content can scroll clear of the panel,
 * and in the keyboard offset, with room for a message on top. At 0 there is no padding and the
 * offset is 16.
 */
interface CartListProps {
  sections: CartSection[];
  cart: Pick<FullCartData, 'deals' | 'promotions'>;
  lineErrors: CartLineErrors;
  /** The errors of the last checkout attempt. */
  itemsErrors: VerificationErrors;
  actions: LineActions;
  header?: ReactElement;
  footer: ReactElement;
  /** The height of the panel that covers the end of the list. */
  bottomInset: number;
}

/**
 * Defined outside `CartList` so that its identity is stable. A component created during render
 * would be a new type each time, and the separators would be remounted.
 */
const Gap = () => <View style={styles.gap} />;

/** The lines, grouped by vehicle. */
export function CartList({
  sections,
  cart,
  lineErrors,
  itemsErrors,
  actions,
  header,
  footer,
  bottomInset,
}: CartListProps) {
  const { deals, promotions } = cart;
  // One map for the lifetime of the list, changed in place. Adding or removing a row therefore
  // causes no render, and readers see the current rows at the moment they look.
  const [rows] = useState(() => new Map<string, HostInstance>());
  // `lineErrors` has to be a dependency: a new errors object gives a new function, which is how a
  // quantity error reaches a row whose item has not changed.
  const renderItem = useCallback<SectionListRenderItem<CartItem, CartSection>>(
    ({ item }) => (
      <View
        ref={(row) => {
          // Rows are stored by SKU number, because that is the key `ScrollAnchor` looks up. As the
          // ref returns a cleanup function, React calls that when the row goes away instead of
          // calling the ref with null, so the cast holds.
          rows.set(item.skuNumber, row as HostInstance);
          return () => void rows.delete(item.skuNumber);
        }}
      >
        <CartProductItem
          {...actions}
          item={item}
          deals={deals}
          promotions={promotions}
          quantityErrorItem={lineErrors[getLineKey(item)]?.quantityError}
        />
      </View>
    ),
    [actions, deals, lineErrors, promotions, rows],
  );
  // The first lines fill the screen, so the footer is rendered after them.
  const hasFirstLines = useDeferredValue(true, false);
  // Its `ref` is shared: the spread below attaches it to the list, and `ScrollAnchor` uses it to
  // reach the scroll view.
  const scrollToRejected = useScrollToRejectedLine(sections, itemsErrors);
  return (
    <ScrollAnchor list={scrollToRejected.ref} lines={sections.flatMap(({ data }) => data)} rows={rows}>
      <SectionList
        {...scrollToRejected}
        sections={sections}
        keyExtractor={({ commerceId }) => commerceId}
        renderItem={renderItem}
        renderSectionHeader={({ section: { title } }) => <CartProductSection sectionName={title} />}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={header}
        ListFooterComponent={hasFirstLines ? footer : null}
        // A section header and two lines.
        initialNumToRender={3}
        stickySectionHeadersEnabled={false}
        keyboardShouldPersistTaps="handled"
        renderScrollComponent={(props) => (
          <KeyboardAwareScrollView
            bottomOffset={bottomInset ? bottomInset + MESSAGE_HEIGHT : 16}
            {...props}
          />
        )}
        contentContainerStyle={{ paddingBottom: bottomInset }}
      />
    </ScrollAnchor>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 12, backgroundColor: colors.white },
  gap: { height: 16 },
});
