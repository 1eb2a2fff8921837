/*
 * Shows one store as a scrolling page, with links to call it and to get directions. The record
 * arrives whole in the route's parameters, so the page can be drawn at once. It is then compared
 * with the preferred store from the app's state, and the chosen record feeds the cell, the links
 * and the hours alike.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { Image, type ImageRequireSource, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { HeaderIcon } from '@/components/kv-mobile-components/header/HeaderIcon';
import { getSystemBarHeight } from '@/components/kv-mobile-components/header/headerHeights';
import {
  SHORT_WINDOW_PICTURE_HEIGHT,
  useIsShortWindow,
} from '@/components/kv-mobile-components/hooks/useIsShortWindow';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import { ModalStatusBar } from '@/components/kv-mobile-components/modal/ModalStatusBar';
import { Body } from '@/components/kv-mobile-components/typography';
import { useAppSelector } from '@/core/store/hooks';
import type { StoreSearchRoutes } from '@/navigation/routes';
import { StoreCell } from '../../components/StoreCell';
import { StoreHours } from '../../components/store-details/StoreHours';
import { StoreServices } from '../../components/store-details/StoreServices';
import { callNumber, getDirections, getPhoneNumber } from '../../components/storeActions';
import { formatHours } from '../../state/openingHours';
import { getPreferredStore } from '../../state/storesSlice';
import { getOwnStore } from '../store-search/sections';

/**
 * One picture stands for all stores. The bundler resolves `require` when the app is built, so the
 * path must be a literal string.
 */
const picture: ImageRequireSource = require('../../../../../assets/images/stores/storeImage.png');

/** The details of any store. `StoreDetailsScreen` shows the preferred one. */
export function StoreDetailsInfo({
  navigation,
  route,
}: StackScreenProps<StoreSearchRoutes, 'StoreDetailsInfo'>) {
  // This is the record as it was when the screen was opened. Later changes reach the page only
  // through the selector below.
  const { storeInfo } = route.params;
  // The result may be missing or belong to another store, so the next step uses it only if the
  // numbers match. With store 12 open and store 40 preferred, the page keeps the record from the
  // route.
  const ownStore = getOwnStore([storeInfo], useAppSelector(getPreferredStore));
  // The preferred store has the newer data, because its status is refreshed regularly.
  const store = ownStore?.storeNum === storeInfo.storeNum ? ownStore : storeInfo;
  // Only the label and the test for a number use this value; the call itself gets the unformatted
  // `store.phone`. Without a number, the link and its " | " disappear together, and Get Directions
  // stands alone.
  const phoneNumber = getPhoneNumber(store.phone);
  // Used as padding inside the scrolled content, so the page can run behind the system's bottom
  // bar and the last section can still be scrolled clear of it.
  const { bottom } = useSafeAreaInsets();
  const isShort = useIsShortWindow();
  // The route's name is part of the event's name, here `StoreDetailsInfo_back_click`, so renaming
  // the route also renames the event.
  const goBack = () => {
    trackEvent(`${route.name}_back_click`);
    navigation.goBack();
  };
  // A temporarily closed store passes no hours, only the flag, so its regular hours don't reach
  // `StoreHours`.
  return (
    <View style={styles.screen}>
      <ModalStatusBar />
      <HeaderIcon
        icon={KVIconList.arrowBackAndroid}
        size={24}
        testID="icon-back-orange"
        aria-label="icon-back-orange"
        onPress={goBack}
        style={styles.back}
      />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
        <StoreCell store={store} shouldShowDetailsMenu={false} shouldShowAddress={false} extended />
        <View style={styles.links}>
          {phoneNumber && (
            <TouchableOpacity
              accessibilityRole="button"
              aria-label={phoneNumber}
              accessibilityHint="Tap to call this store"
              onPress={() => void callNumber(store.phone)}
              style={styles.link}
            >
              <Body underline color={colors.stateBlue}>
                {phoneNumber}
              </Body>
              <Body>{' | '}</Body>
            </TouchableOpacity>
          )}
          <TouchableOpacity
            accessibilityRole="button"
            aria-label="get-directions-button"
            onPress={() => void getDirections(store)}
            style={styles.link}
          >
            <Body underline color={colors.stateBlue}>
              Get Directions
            </Body>
          </TouchableOpacity>
        </View>
        <Image
          source={picture}
          resizeMode={isShort ? 'contain' : 'cover'}
          aria-hidden
          style={[styles.picture, isShort && styles.lowPicture]}
        />
        <StoreHours
          capitalizedTitle={false}
          hours={store.storeTemporaryClosed ? undefined : formatHours(store)}
          storeTemporaryClosed={store.storeTemporaryClosed}
          isOpen24h={store.twentyFourHrStore}
          style={styles.hours}
        />
        <StoreServices capitalizedTitle={false} style={styles.services} />
      </ScrollView>
    </View>
  );
}

/**
 * `lowPicture` comes after `picture` in the style list, so its values win: `aspectRatio:
 * undefined` lifts the 16:9 ratio, which would otherwise compete with the fixed height. In a
 * normal window 360 wide, the margins leave 328, and the ratio makes the picture 184.5 high.
 * `minHeight` keeps the links tall enough to tap.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  back: { alignSelf: 'flex-start', justifyContent: 'center', height: getSystemBarHeight() },
  links: { flexDirection: 'row', flexWrap: 'wrap', marginBottom: 8, paddingHorizontal: 16 },
  link: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  picture: { width: 'auto', height: 'auto', marginHorizontal: 16, aspectRatio: 16 / 9 },
  lowPicture: { height: SHORT_WINDOW_PICTURE_HEIGHT, aspectRatio: undefined },
  hours: { marginTop: 16, borderWidth: 1, borderColor: colors.gray2 },
  services: { marginTop: 8, backgroundColor: colors.gray1 },
});
