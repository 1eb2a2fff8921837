/*
 * Renders the header above the shop's screens, with a promotion on top and a row of controls
 * below. The route's parameters choose between two layouts: a search bar, which is the default, or
 * a back arrow with a title. Both use the same back handler, and both hide the way back on the
 * first screen of the navigator. The buttons on the right are part of either layout.
 */
import type { StackNavigationProp } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { EventName } from '@/analytics/events/analyticsEvents';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { HeaderIcon } from '@/components/kv-mobile-components/header/HeaderIcon';
import HeaderRightButtons from '@/components/kv-mobile-components/header/HeaderRightButtons';
import { useIsFirstRouteInParent } from '@/components/kv-mobile-components/hooks/useIsFirstRouteInParent';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import { MAX_FONT_SCALE, Title } from '@/components/kv-mobile-components/typography';
import { CSHeaderPromo } from '@/features/home/components/CSHeaderPromo';
import { SearchBar } from '@/features/search/components/SearchBar';
import type { BrowsingTab, ProductRoutes } from '@/navigation/routes';

export const HEADER_HEIGHT = 40;

interface ShopNavHeaderProps {
  /**
   * Narrowed to the one method used here, so screens with different navigation types can pass
   * theirs.
   */
  navigation: Pick<StackNavigationProp<ProductRoutes>, 'goBack'>;
  /**
   * Without parameters, the search bar shows. `title` matters only when `showSearchBar` is false,
   * and `searchTerm` only when it isn't.
   */
  route: { params?: { title?: string; showSearchBar?: boolean; searchTerm?: string } };
  /** Tracked when the customer goes back. */
  analyticsEventName?: Extract<EventName, 'Event_go_back' | `${string}_back_click`>;
  currentTab: BrowsingTab;
}

/** The header of the shop's screens: the search bar or a title, and the cart. */
export function ShopNavHeader({
  navigation,
  route: { params: { title, showSearchBar = true, searchTerm } = {} },
  analyticsEventName = 'Event_go_back',
  currentTab,
}: ShopNavHeaderProps) {
  // The inset is added as padding above the content, which keeps it clear of the status bar or a
  // notch while the white background still reaches the top edge.
  const { top } = useSafeAreaInsets();
  // The first route has nothing before it in its navigator, so neither layout offers a way back
  // there.
  const isFirst = useIsFirstRouteInParent();
  // Passed to the search bar and to the arrow alike, so the event is tracked the same way in both.
  // Going back by a system gesture or button doesn't run this handler.
  const onBackPress = () => {
    trackEvent(analyticsEventName);
    navigation.goBack();
  };

  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <CSHeaderPromo />
      <View style={styles.row}>
        {showSearchBar ? (
          <SearchBar
            style={styles.search}
            currentTab={currentTab}
            searchTerm={searchTerm}
            includeBack={!isFirst}
            onBackPress={onBackPress}
          />
        ) : (
          <>
            {!isFirst && (
              <HeaderIcon
                icon={KVIconList.arrowBackAndroid}
                size={24}
                aria-label="Go back"
                onPress={onBackPress}
                style={styles.back}
              />
            )}
            {!!title && (
              <Title
                role="heading"
                numberOfLines={1}
                maxFontSizeMultiplier={MAX_FONT_SCALE}
                style={styles.title}
              >
                {title}
              </Title>
            )}
          </>
        )}
        <HeaderRightButtons />
      </View>
    </View>
  );
}

/**
 * The search bar and the title both take the width that the back arrow and the right-hand buttons
 * leave. The title is therefore centred in that remaining space, not on the screen.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: colors.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 8,
    paddingBottom: 10,
  },
  search: { flex: 1, marginLeft: 16 },
  back: { justifyContent: 'center', height: 44 },
  title: { flex: 1, textAlign: 'center' },
});
