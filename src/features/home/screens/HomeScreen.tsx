/*
 * Puts the Home page together: a collapsing header that lies over a scroll view with errors and
 * content blocks. The blocks come from the editorial content if it can be read, and otherwise from
 * a fixed layout that depends on whether a store is chosen. `useCollapsingHeader` links the scroll
 * position to the header, and its height sets the space above the content. It also tells whether
 * the page is scrolled, which `useStableBlocks` takes into account.
 */
import { CommonActions, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useMemo, useRef } from 'react';
import { Animated, type ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import ErrorsBox from '@/components/kv-mobile-components/errors/ErrorsBox';
import { FETCH_SHOP_CATEGORIES, LOADING_TAGS } from '@/core/constants';
import { isUserLoggedSelector, visitorSelector } from '@/core/session/userSlice';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { useRetryCategories } from '@/features/catalogue/state/useRetryCategories';
import { isStoreChosen } from '@/features/stores/state/storesSlice';
import { requiredVisitors } from '@/navigation/links/linkableScreens';
import type { HomeRoutes } from '@/navigation/routes';
import { RefreshControl } from '@/platform/refresh-control';
import { useLoadingPass } from '@/platform/vendors/dynatraceProfiler';
import { CSModularHandler } from '../components/blocks/CSModularHandler';
import { getFixedLayout, readBlocks } from '../state/homeBlocks';
import { useCSHomeScreenQuery } from '../state/useContent';
import { HomeHeader, SEARCH_ROW_HEIGHT } from './HomeHeader';
import { useCollapsingHeader } from './useCollapsingHeader';
import { useHomeRefresh } from './useHomeRefresh';
import { useHomeTracking } from './useHomeTracking';
import { useStableBlocks } from './useStableBlocks';

/** While this is mounted, the render profiler counts Home as loading. */
function MarkAsLoading() {
  useLoadingPass();
  return null;
}

/** A link may open a screen on top of Home. */
function useLinkedScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<HomeRoutes, 'Home'>>();
  const modalScreenName = params?.modalScreenName;
  const visitor = useAppSelector(visitorSelector);
  // Undefined for a screen without a required kind of visitor. Such a screen opens without waiting
  // for the visitor to be known.
  const audience = requiredVisitors[modalScreenName ?? ''];
  useEffect(() => {
    // A screen with a required audience waits here while the visitor is unknown. The effect runs
    // again when that changes, because `visitor` is a dependency.
    if (!modalScreenName || (audience && visitor === 'unknown')) return undefined;
    // Delayed, so that the screens of the previous tab get their blur event first. Without it, they would keep handling
    // the back button.
    const timer = setTimeout(() => {
      // Loading the visitor may have taken long. A customer who has moved on isn't interrupted.
      const shouldOpen = !audience || (audience === visitor && navigation.isFocused());
      if (shouldOpen) navigation.dispatch(CommonActions.navigate(modalScreenName));
      // Also runs when the screen wasn't opened, so a link for another audience is dropped instead
      // of opening after a later sign-in. Clearing the name also lets the same link work again,
      // since the effect needs a change to run.
      navigation.dispatch(CommonActions.setParams({ modalScreenName: undefined }));
    });
    // Cancels a pending opening when Home unmounts or a dependency changes, so at most one timer
    // is waiting.
    return () => clearTimeout(timer);
  }, [modalScreenName, audience, visitor, navigation]);
}

export function HomeScreen() {
  const scroller = useRef<ScrollView>(null);
  const isLoggedIn = useAppSelector(isUserLoggedSelector);
  const hasStore = useAppSelector(isStoreChosen);
  const isLoading = useIsLoading(LOADING_TAGS.GLOBAL_CONFIG);
  const errors = useAppSelector((state) => state.errors);
  const { height, onScroll, isScrolled, header } = useCollapsingHeader();
  const content = useCSHomeScreenQuery();
  const body = content.data?.homepage_body;
  // The fixed layout replaces only null or undefined. An empty list from `readBlocks` would stay
  // empty. The memo keeps the same blocks between renders until the content or the choice of a
  // store changes.
  const latestBlocks = useMemo(() => readBlocks(body) ?? getFixedLayout(hasStore), [body, hasStore]);
  const blocks = useStableBlocks(latestBlocks, isScrolled);
  const refresh = useHomeRefresh(content.enabled ? content.refetch : undefined);
  useHomeTracking();
  useRetryCategories();
  useLinkedScreen();

  // Signing in or out returns the page to the top, without an animation. It also runs after the
  // first render, when the page is already there.
  useEffect(() => scroller.current?.scrollTo({ y: 0, animated: false }), [isLoggedIn]);

  // The header is positioned absolutely and takes no space in the page, so the content needs
  // padding of its full height. With a status bar of 47 and no promotion, the estimated height is
  // 47 + 37 = 84. That gives 84 + 64 = 148 here, and the content starts 8 lower, at 156. The
  // refresh indicator uses the same offset, or it would appear behind the header.
  const top = height + SEARCH_ROW_HEIGHT;
  return (
    <View style={styles.screen}>
      {isLoading && <MarkAsLoading />}
      <HomeHeader {...header} />
      <Animated.ScrollView
        ref={scroller}
        testID="home-screen"
        onScroll={onScroll}
        scrollEventThrottle={16}
        scrollIndicatorInsets={{ top: height }}
        refreshControl={<RefreshControl {...refresh} progressViewOffset={top} colors={[colors.orange2]} />}
        contentContainerStyle={[styles.content, { paddingTop: top + 8 }]}
      >
        <ErrorsBox errors={errors.filter(({ id }) => id === FETCH_SHOP_CATEGORIES)} />
        <CSModularHandler blocks={blocks} />
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.gray1 },
  content: { paddingBottom: 24 },
});
