/*
 * Draws a store as a row for lists and pickers: the address, whether it is open now, its hours and
 * its distance, with an optional radio button and menu button. `StoreCell` arranges the controls
 * around a `StoreBlock`, which holds the texts and the `StorePill`. The cell keeps no selection
 * itself: the parent passes it in and learns of presses through callbacks. The open status is
 * computed from the store's hours at each render, so it is only as fresh as the last one.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { KVRadioButton } from '@/components/kv-mobile-components/cards/KVRadioButton';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import SharedIcon from '@/components/kv-mobile-components/icons/SharedIcon';
import { Caption, Overline, Subtitle, Title } from '@/components/kv-mobile-components/typography';
import { useRerenderOnReturn } from '@/core/useRerenderOnReturn';
import { getOpenStatus } from '../state/openingHours';
import type { StoreRecord } from '../state/storeRecords';

/**
 * The pill doesn't rerender by itself when time passes. Whoever shows it must do that, as
 * `StoreBlock` does.
 */
export function StorePill({ store }: { store: StoreRecord }) {
  const { isOpen } = getOpenStatus(store);
  return (
    <View style={styles.pill}>
      <Caption semiBold color={isOpen ? colors.stateGreen : colors.stateRed}>
        {isOpen ? 'Open' : 'Closed'}
      </Caption>
    </View>
  );
}

interface StoreCellProps {
  store: StoreRecord;
  shouldShowRadioButton?: boolean;
  isRadioButtonActive?: boolean;
  /**
   * Called by the radio button and also by a press on the address block. Without the radio button,
   * the block is a plain view and this is never called.
   */
  onPressRadioButton?: () => void;
  /**
   * Has an effect only while `shouldShowDetailsMenu` is true.
   */
  onMenuPress?: () => void;
  shouldShowDetailsMenu?: boolean;
  /** Shows city, state and ZIP code below the street. */
  shouldShowAddress?: boolean;
  /** Shows the full address as the title. */
  extended?: boolean;
}

/**
 * `extended` and `shouldShowAddress` are independent: with both set, city, state and ZIP code
 * appear in the title and again below it.
 */
type BlockProps = Pick<StoreCellProps, 'store' | 'shouldShowAddress' | 'extended'>;

function StoreBlock({ store, shouldShowAddress, extended }: BlockProps) {
  const { address, city, state, zipCode } = store;
  // No prop changes when a store opens or closes. Without this call, a list left in the background
  // at 16:00 would still say "Open" on return at 23:00. The pill is a child, so it is updated as
  // well.
  useRerenderOnReturn();
  // If `normal` is empty, its text is left out together with the separator, and the distance
  // follows the pill directly.
  const { normal } = getOpenStatus(store);
  // An undefined or empty `miles` shows as "0mi", and "3" as "3mi".
  const distance = `${store.miles || 0}mi`;
  return (
    <>
      {extended ? (
        <Subtitle size={1} bold numberOfLines={2}>
          {[address, city, state, zipCode].join(' ')}
        </Subtitle>
      ) : (
        <Title size={5} numberOfLines={1}>
          {address}
        </Title>
      )}
      {shouldShowAddress && (
        <Caption color={colors.gray5} style={styles.capitals}>{`${city}, ${state} ${zipCode}`}</Caption>
      )}
      <View style={styles.status}>
        <StorePill store={store} />
        {!!normal && <Overline aria-label={normal} color={colors.gray5}>{`${normal} |`}</Overline>}
        <Overline aria-label={distance} color={colors.gray5}>
          {distance}
        </Overline>
      </View>
    </>
  );
}

export function StoreCell({
  store,
  shouldShowRadioButton = false,
  isRadioButtonActive = false,
  onPressRadioButton,
  onMenuPress,
  shouldShowDetailsMenu = true,
  shouldShowAddress = true,
  extended = false,
}: StoreCellProps) {
  // Built once because both branches below show the same content, either inside a touchable or in
  // a plain view.
  const block = <StoreBlock store={store} shouldShowAddress={shouldShowAddress} extended={extended} />;
  return (
    <View style={styles.row}>
      {shouldShowRadioButton && (
        <KVRadioButton
          aria-label={store.address}
          active={isRadioButtonActive}
          disabled={!store.status}
          onPress={onPressRadioButton}
          topContainerStyle={styles.radio}
        />
      )}
      {shouldShowRadioButton ? (
        <TouchableOpacity
          testID="store-cell-radio-button-touchable"
          accessibilityRole="button"
          accessibilityState={{ selected: isRadioButtonActive }}
          onPress={onPressRadioButton}
          style={styles.block}
        >
          {block}
        </TouchableOpacity>
      ) : (
        <View style={[styles.block, styles.plainBlock, !shouldShowDetailsMenu && styles.last]}>{block}</View>
      )}
      {shouldShowDetailsMenu && (
        <TouchableOpacity
          testID="store-cell-menu-touchable"
          accessibilityRole="button"
          aria-label={`more-actions-for-${store.address}`}
          onPress={onMenuPress}
          style={styles.menu}
        >
          <SharedIcon icon={KVIconList.moreAndroid} size={24} color={colors.gray5} />
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * The radio button's 50-wide box provides the space on the left and the menu's 48-wide box the
 * space on the right. Where one is absent, `plainBlock` or `last` adds 16 instead, so that the
 * text doesn't touch the edge.
 */
const styles = StyleSheet.create({
  pill: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 10, backgroundColor: colors.gray1 },
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: colors.white },
  radio: { alignItems: 'center', justifyContent: 'center', width: 50, height: 50 },
  block: { flex: 1, gap: 2, paddingVertical: 12 },
  plainBlock: { paddingLeft: 16 },
  last: { paddingRight: 16 },
  capitals: { textTransform: 'uppercase' },
  status: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4, marginTop: 4 },
  menu: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
});
