/*
 * Shows the preferred store on a card over a large picture, under a header that changes as the
 * page scrolls. `useHeader` keeps a single scroll offset: it drives the header's opacity without
 * rendering, and a listener turns it into the flag that picks the colors of the header and the
 * status bar. The store comes from the app's state, so the content depends on whether it is there,
 * still loading or not chosen.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import {
  Animated,
  Image,
  type ImageRequireSource,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StatusBar,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FeedbackButton } from '@/analytics/feedback/FeedbackButton';
import { trackCircularClick } from '@/analytics/payloads/circularClick';
import { SCREENS } from '@/analytics/screens/screens';
import { useReportScreen } from '@/analytics/screens/useReportScreen';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useIsCustomerLoading } from '@/core/session/useIsCustomerLoading';
import { useAppSelector } from '@/core/store/hooks';
import { StoreSavingsCard } from '@/features/home/components/StoreSavingsCard';
import type { InnerScreenProps, StoreRoutes } from '@/navigation/routes';
import { hasNativeDriver } from '@/platform/motion';
import { StoreBarcodeScanner } from '../../components/store-details/StoreBarcodeScanner';
import { StoreHours } from '../../components/store-details/StoreHours';
import { StoreInfo } from '../../components/store-details/StoreInfo';
import { StoreServices } from '../../components/store-details/StoreServices';
import { openStoreSearch } from '../../components/storeActions';
import { formatHours } from '../../state/openingHours';
import { getPreferredStore } from '../../state/storesSlice';
import { StoreDetailsHeader } from './StoreDetailsHeader';

const picture: ImageRequireSource = require('../../../../../assets/images/stores/StoreDetailsImage.png');
/**
 * The overlap with the card is 275 - 225 = 50. Both sizes grow by the top inset, so it stays the
 * same: with an inset of 24, the picture ends at 299 and the card starts at 249.
 */
const PICTURE_HEIGHT = 275;
/** The card overlaps the picture's lower edge. */
const CARD_TOP = 225;
/**
 * Added to the window's height as the content's minimum, so even a short page can scroll by at
 * least 56, which is past `HEADER_SWITCH`.
 */
const TAB_BAR_HEIGHT = 56;
/** Scroll offsets at which the header becomes opaque, and at which its colors change. */
const HEADER_FADE = 100;
/**
 * Half of `HEADER_FADE`, so the black header comes in at an opacity of 50 / 100 = 0.5. Changing
 * one of the two constants changes that value.
 */
const HEADER_SWITCH = 50;

type StoreDetailsScreenProps = Pick<InnerScreenProps<StoreRoutes, 'StoreDetails'>, 'navigation'>;

/** The animation runs on the native side. The screen renders again only when the header's colors change. */
function useHeader() {
  // Kept in state so that one value lasts as long as the screen. A new one on each render would
  // start at 0 again and lose its link to the scroll view.
  const [offset] = useState(() => new Animated.Value(0));
  const [isClickable, setClickable] = useState(false);
  // Offset 50 gives 0.5. `clamp` keeps 250 at 1, and keeps the negative offsets of an iOS bounce
  // at 0.
  const [animatedValue] = useState(() =>
    offset.interpolate({ inputRange: [0, HEADER_FADE], outputRange: [0, 1], extrapolate: 'clamp' }),
  );
  // Writes the vertical scroll position into `offset`. The handler is created once, so the scroll
  // view keeps the same one across renders.
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
      useNativeDriver: hasNativeDriver,
      // Runs on each scroll event, but React skips the render while the boolean stays the same, so
      // only crossing 50 has an effect.
      listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        setClickable(nativeEvent.contentOffset.y >= HEADER_SWITCH),
    }),
  );
  return { onScroll, header: { animatedValue, isClickable } };
}

/** The preferred store, with its hours and services. */
export function StoreDetailsScreen({ navigation }: StoreDetailsScreenProps) {
  const store = useAppSelector(getPreferredStore);
  // A store that is already known stays visible while the customer's data loads again. With no
  // store after loading, `StoreInfo` gets `undefined`, and the services and the feedback button
  // still appear.
  const isLoading = useIsCustomerLoading() && !store;
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  // React Native merges the props of all mounted `StatusBar` components. Removing this one when
  // the screen loses focus keeps its colors from affecting other screens.
  const isFocused = useIsFocused();
  const { onScroll, header } = useHeader();

  useReportScreen(SCREENS.MyStoreLocator);

  const openWeeklyAd = () => {
    trackCircularClick(SCREENS.MyStoreLocator);
    navigation.navigate('StoreSavings', { currentTab: 'StoreTab' });
  };

  return (
    <View style={styles.screen}>
      {isFocused && (
        <StatusBar
          animated
          translucent
          backgroundColor="transparent"
          barStyle={header.isClickable ? 'dark-content' : 'light-content'}
        />
      )}
      <StoreDetailsHeader {...header} />
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={[
          styles.content,
          { minHeight: height + TAB_BAR_HEIGHT, paddingTop: top + CARD_TOP },
        ]}
      >
        <Image source={picture} aria-hidden style={[styles.picture, { height: PICTURE_HEIGHT + top }]} />
        <StoreInfo store={store} loading={isLoading} goToStoreSearch={openStoreSearch} style={styles.card} />
        {store && (
          <>
            <StoreSavingsCard onPress={openWeeklyAd} />
            <StoreHours
              hours={store.storeTemporaryClosed ? undefined : formatHours(store)}
              storeTemporaryClosed={store.storeTemporaryClosed}
              isOpen24h={store.twentyFourHrStore}
            />
            <StoreBarcodeScanner />
          </>
        )}
        {!isLoading && (
          <>
            <StoreServices />
            <FeedbackButton type="button" style={styles.feedback} />
          </>
        )}
      </Animated.ScrollView>
    </View>
  );
}

/**
 * The picture is positioned absolutely inside the scrolled content, so it takes up no room there
 * but scrolls away with it. The content's top padding alone decides where the card starts.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.gray1 },
  content: { paddingBottom: 24 },
  picture: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    resizeMode: 'cover',
    // Keeps the white header readable while the picture loads.
    backgroundColor: colors.black,
  },
  card: { marginTop: 0 },
  feedback: { marginHorizontal: 16 },
});
