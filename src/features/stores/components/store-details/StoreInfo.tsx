/*
 * Shows a card in one of three states: grey bars while loading, a prompt when there is no store,
 * or the chosen store with its address, status and buttons. StoreInfo picks the state from its
 * props and holds none of its own. Calls and directions go straight to storeActions, whereas
 * finding another store is left to the parent's goToStoreSearch.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { KVPressableCard } from '@/components/kv-mobile-components/cards/KVCard';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { Body } from '@/components/kv-mobile-components/typography';
import { toTitleCase } from '@/core/formatters';
import { Button } from '@/design-system/button/Button';
import type { StoreRecord } from '../../state/storeRecords';
import { callNumber, getDirections, getPhoneNumber } from '../storeActions';

/**
 * The visible label is in capitals, so a normally written one is given for screen readers, along
 * with a hint that a dialog opens.
 */
const NoStore = ({ goToStoreSearch }: { goToStoreSearch: () => void }) => (
  <>
    <Body size={1} style={styles.prompt}>
      Select a store to see pricing and availability.
    </Body>
    <Button
      variant="secondary"
      onPress={goToStoreSearch}
      attributes={{
        accessibilityLabel: 'Set My Store',
        accessibilityHint: 'This button will open a modal dialog',
      }}
    >
      SET MY STORE
    </Button>
  </>
);

interface ChosenStoreProps {
  store: StoreRecord;
  goToStoreSearch: () => void;
}

/**
 * Expects a store that is present, which StoreInfo checks first. The address and status carry
 * plain labels, so that screen readers get the address as stored and not in capitals.
 */
function ChosenStore({ store, goToStoreSearch }: ChosenStoreProps) {
  const { address, city, state, zipCode, phone, messageToDisplay = '', openedNow } = store;
  // Null for a missing number or one under ten characters, and then there is no call button. The
  // formatted text is for display; the call itself uses the number as stored.
  const phoneNumber = getPhoneNumber(phone);
  // Keeps the five-digit part, so "68114-2210" becomes "68114".
  const zip = zipCode.slice(0, 5);
  // When stacked, the row and flex styles drop out as false, which React Native ignores in a
  // style. Address and phone then stand below each other, and so do the two buttons.
  const isStacked = useIsStacked();
  return (
    <>
      <View style={!isStacked && styles.row}>
        <Body size={1} bold numberOfLines={1} aria-label={address} style={!isStacked && styles.address}>
          {address.toUpperCase()}
        </Body>
        {phoneNumber && (
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={phoneNumber}
            accessibilityHint="Tap to call this store"
            onPress={() => void callNumber(phone)}
            style={styles.phone}
          >
            <Body underline>{phoneNumber}</Body>
          </TouchableOpacity>
        )}
      </View>
      <Body color={colors.gray5} aria-label={`${city} ${state} ${zip}`}>
        {`${toTitleCase(city)}, ${state} ${zip}`}
      </Body>
      <Body bold color={openedNow ? colors.stateGreen : colors.stateRed} aria-label={messageToDisplay}>
        {messageToDisplay}
      </Body>
      <View style={[styles.buttons, !isStacked && styles.sideBySide]}>
        <Button
          variant="secondary"
          onPress={() => void getDirections(store)}
          style={!isStacked && styles.button}
          attributes={{ accessibilityLabel: 'Get Directions' }}
        >
          GET DIRECTIONS
        </Button>
        <Button
          onPress={goToStoreSearch}
          style={!isStacked && styles.button}
          attributes={{ accessibilityLabel: 'Change Selected Store' }}
        >
          CHANGE STORE
        </Button>
      </View>
    </>
  );
}

interface StoreInfoProps {
  /**
   * Null and undefined are treated alike: once loading is over, both lead to the prompt.
   */
  store?: StoreRecord | null;
  /** It isn't known yet whether the customer has a store. */
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Serves both the first choice of a store and a later change.
   */
  goToStoreSearch: () => void;
}

/**
 * The const assertion keeps the widths as literal percentages, which the style type demands in
 * place of plain strings. Each width is also the key of its bar, so the three must differ.
 */
const Skeleton = () => (
  <View style={styles.skeleton}>
    {(['60%', '40%', '50%'] as const).map((width) => (
      <SkeletonBar key={width} style={{ width, height: 16 }} />
    ))}
    <SkeletonBar style={styles.skeletonButton} />
  </View>
);

/** The preferred store, or a button to choose one. */
export const StoreInfo = ({ store, loading = false, style, goToStoreSearch }: StoreInfoProps) => (
  <KVPressableCard style={[styles.card, style]}>
    {loading && <Skeleton />}
    {!loading &&
      (store ? (
        <ChosenStore store={store} goToStoreSearch={goToStoreSearch} />
      ) : (
        <NoStore goToStoreSearch={goToStoreSearch} />
      ))}
  </KVPressableCard>
);

/**
 * The phone number has a minimum height of 44 to be easy to tap, and the row has the same, so a
 * store without a phone number keeps the row's height. Side by side, the flex of 1 gives both
 * buttons an equal share of the width.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8, paddingTop: 12, paddingBottom: 16, paddingHorizontal: 16 },
  prompt: { marginVertical: 12, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  address: { flex: 1 },
  phone: { justifyContent: 'center', minHeight: 44 },
  buttons: { gap: 12, marginTop: 16 },
  sideBySide: { flexDirection: 'row' },
  button: { flex: 1, paddingHorizontal: 4 },
  skeleton: { gap: 8, paddingTop: 12 },
  skeletonButton: { height: 44, marginTop: 8 },
});
