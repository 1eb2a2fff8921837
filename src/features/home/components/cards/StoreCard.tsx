/*
 * Shows the preferred store with its actions, a button to choose a store, or a skeleton. Loading
 * wins over the other two; after that, the store's address decides. Choosing and changing a store
 * share one handler that opens the store search, while the actions for a chosen store either load
 * the store code on demand or open the details. Presses are reported before the action starts. The
 * card doesn't keep the store itself, so a new choice arrives through its props.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, type ImageRequireSource, StyleSheet, View } from 'react-native';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { KVPressableCard } from '@/components/kv-mobile-components/cards/KVCard';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import SharedIcon from '@/components/kv-mobile-components/icons/SharedIcon';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { Body, Caption, Title } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system/button/Button';
import type { StoreRecord } from '@/features/stores/state/storeRecords';
import { useStepVariant } from '../../state/nextStep';
import { cardFrame } from './cardFrame';
import { CardLink } from './CardLink';

/**
 * The bundler resolves this path when the app is built, so it must remain a literal string.
 */
const photo: ImageRequireSource = require('../../../../../assets/images/stores/storeImageCrop.png');

/** For texts side by side or on a picture. */
const MAX_TEXT_SCALE = 1.5;

/** Loaded at the first press, to keep this code out of the app's start. */
const loadStoreActions = () => import('@/features/stores/components/storeActions');

/**
 * `null` and a missing store mean the same here: none is chosen.
 */
interface StoreCardProps {
  loading?: boolean;
  preferredStore?: StoreRecord | null;
}

/**
 * Uses the same styles as the real card for the photo, the row of actions and the line below, so
 * the card hardly changes its height when the store arrives. The names serve only as keys for the
 * three circles.
 */
const Skeleton = () => (
  <>
    <SkeletonBar style={styles.photo} />
    <View style={styles.actions}>
      {['Call', 'Directions', 'Info'].map((name) => (
        <SkeletonBar key={name} style={styles.round} />
      ))}
    </View>
    <View style={[styles.line, styles.underLine]}>
      <SkeletonBar style={styles.bar} />
    </View>
  </>
);

const Photo = () => (
  <View style={styles.background}>
    <Image source={photo} aria-hidden style={styles.photo} />
    <Title role="heading" maxFontSizeMultiplier={MAX_TEXT_SCALE} color={colors.white} style={styles.title}>
      MY STORE
    </Title>
  </View>
);

/**
 * The name is both the visible caption and the label for screen readers; the hint adds what the
 * press will do.
 */
interface ActionProps {
  icon: KVIconList;
  name: string;
  hint: string;
  testID: string;
  onPress: () => void;
}

/**
 * The caption stops growing at `MAX_TEXT_SCALE`, because three actions must fit side by side. Each
 * is 88 points wide, or 264 together, and may shrink in a narrower card.
 */
const Action = ({ icon, name, hint, testID, onPress }: ActionProps) => (
  <NativeTouchable
    onPress={onPress}
    style={styles.action}
    attributes={{ accessibilityLabel: name, accessibilityHint: hint, testID }}
  >
    <SharedIcon icon={icon} size={24} color={colors.orange2} />
    <Caption maxFontSizeMultiplier={MAX_TEXT_SCALE} style={styles.actionName}>
      {name}
    </Caption>
  </NativeTouchable>
);

/**
 * Rendered only for a store with an address, so the address can be used here without a check.
 */
function ChosenStore({ store, changeStore }: { store: StoreRecord; changeStore: () => void }) {
  const navigation = useNavigation();
  const isStacked = useIsStacked();
  const { address, phone } = store;

  const call = () => {
    trackEvent('Home Screen Clicks', { Home_Screen_Clicks: 'Call Store' });
    // A press is counted even for a store without a phone number, but then no call is started and
    // the code for it isn't loaded. `void` marks that nothing waits for the result.
    if (phone) void loadStoreActions().then(({ callNumber }) => callNumber(phone));
  };
  const showDirections = () => {
    trackEvent('Home Screen Clicks', { Home_Screen_Clicks: 'Get Directions' });
    // Takes the whole store, unlike the call above, which needs just the number.
    void loadStoreActions().then(({ getDirections }) => getDirections(store));
  };
  const showDetails = () => {
    trackEvent('Home Screen Clicks', { Home_Screen_Clicks: 'Store Details' });
    // The details screen gets the store through the route's params, so it can show the one from
    // this card.
    navigation.navigate('StoreSearchModal', { screen: 'StoreDetailsInfo', params: { storeInfo: store } });
  };

  // The address is shown in capitals, but the label keeps its original spelling, since a screen
  // reader may read words in capitals letter by letter. Beside the link, it takes the remaining
  // width and is cut after one line. When stacked, it loses its flex value, which would then act
  // on the height.
  return (
    <>
      <View style={styles.actions}>
        <Action
          icon={KVIconList.phone}
          name="Call Store"
          hint={`This will call your preferred store  at : ${address}`}
          testID="icon-phone"
          onPress={call}
        />
        <Action
          icon={KVIconList.locationMap}
          name="Directions"
          hint={`This will open maps with directions to your preferred store at : ${address}`}
          testID="icon-location"
          onPress={showDirections}
        />
        <Action
          icon={KVIconList.storeAd}
          name="Store Info"
          hint={`This will open a modal to show your preferred store details at : ${address}`}
          testID="icon-store"
          onPress={showDetails}
        />
      </View>
      <View style={[styles.line, styles.underLine, isStacked && styles.column]}>
        <Body
          bold
          numberOfLines={1}
          aria-label={address}
          testID={address}
          style={!isStacked && styles.address}
        >
          {address.toUpperCase()}
        </Body>
        <CardLink
          title="Change Store"
          onPress={changeStore}
          testID="button-set-store"
          accessibilityLabel="Change Selected Store"
          accessibilityHint="This button will open a modal dialog"
        />
      </View>
    </>
  );
}

/** The preferred store with its actions, or a button to choose one. */
export function StoreCard({ loading = false, preferredStore }: StoreCardProps) {
  const navigation = useNavigation();
  const variant = useStepVariant('store');
  // Serves the large button and the "Change Store" link alike, so both are reported as a store
  // search.
  const searchStore = () => {
    trackEvent('Home Screen Clicks', { Home_Screen_Clicks: 'Store Search' });
    navigation.navigate('StoreSearchModal', { screen: 'StoreSearch', params: {} });
  };

  // Comes after the hooks, which must run on each render, whether the card is loading or not.
  if (loading)
    return (
      <KVPressableCard style={[cardFrame.store, styles.card]}>
        <Skeleton />
      </KVPressableCard>
    );
  // The address is tested rather than the store, so a store without an address also leads to the
  // button for choosing one.
  return (
    <KVPressableCard style={[cardFrame.store, styles.card]}>
      <Photo />
      {preferredStore?.address ? (
        <ChosenStore store={preferredStore} changeStore={searchStore} />
      ) : (
        <View style={styles.choice}>
          <Body style={styles.prompt}>
            To see product details and availability, your location or store is needed.
          </Body>
          <Button
            size="large"
            variant={variant}
            onPress={searchStore}
            attributes={{
              testID: 'button-set-store',
              accessibilityLabel: 'Select a store',
              accessibilityHint: 'This button will open a modal dialog',
            }}
          >
            SELECT A STORE
          </Button>
        </View>
      )}
    </KVPressableCard>
  );
}

/**
 * The minimum height of `choice` is the sum of what it stands in for: 64 for the actions and 52
 * for the line with the address. Change these numbers together. The photo's height follows from
 * its width: about 97 points in a card 361 points wide.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: 0 },
  // Keeps the white title readable while the photo loads.
  background: { backgroundColor: colors.black },
  photo: { width: '100%', height: 'auto', aspectRatio: 288 / 77, borderRadius: 0 },
  title: { position: 'absolute', left: 16, bottom: 12, fontWeight: '900' },
  actions: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    minHeight: 64,
  },
  action: { flexShrink: 1, alignItems: 'center', justifyContent: 'center', gap: 4, width: 88, minHeight: 64 },
  actionName: { textAlign: 'center' },
  round: { width: 44, height: 44, borderRadius: 22 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 52, marginHorizontal: 16 },
  underLine: { borderTopWidth: 1, borderTopColor: colors.gray2 },
  bar: { flex: 1, height: 16 },
  column: { flexDirection: 'column', alignItems: 'flex-start', gap: 0, paddingTop: 12 },
  address: { flex: 1 },
  // At least as high as the store that may replace it.
  choice: { flex: 1, justifyContent: 'space-evenly', gap: 12, minHeight: 116, padding: 16 },
  prompt: { textAlign: 'center' },
});
