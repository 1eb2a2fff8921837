import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { KVIconList } from '@/components/kv-mobile-components';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { ModalStatusBar } from '@/components/kv-mobile-components/modal/ModalStatusBar';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';
import type { RootRoutes } from '@/navigation/routes';
import { screenLayout } from '@/navigation/stack/appStack';
import type { PreviewRoutes } from '../../state/previewRoutes';
import { PhotoPreviewScreen, VideoPreviewScreen } from './MediaPreviewScreens';
import { ThreeSixtyImageScreen } from './ThreeSixtyImageScreen';

const Tab = createMaterialTopTabNavigator<PreviewRoutes>();

/** The photos, the videos and the 360° view of a part on the full screen. */
export function PhotoPreviewNavigator({
  route,
  navigation,
}: StackScreenProps<RootRoutes, 'PhotoPreviewModalNavigator'>) {
  const { width } = useWindowDimensions();
  const { product, threeSixtyImage } = route.params;
  const hasVideos = !!product?.videos.length;
  const hasTabs = hasVideos || !!threeSixtyImage;
  const initialParams = { product, threeSixtyImage };
  return (
    <>
      <ModalStatusBar />
      <ModalToolbar
        title={product?.name}
        shouldDisplayShadow={false}
        backIcon={KVIconList.closeAndroid}
        onBack={navigation.goBack}
        backButtonAccessibilityLabel="Close"
      />
      <Tab.Navigator
        // Going back closes the preview from every tab.
        backBehavior="none"
        initialLayout={{ width }}
        screenLayout={screenLayout}
        screenOptions={{
          // A swipe changes the photo or rotates the part, but never changes the tab.
          swipeEnabled: false,
          lazy: true,
          tabBarStyle: !hasTabs && styles.hidden,
          tabBarLabelStyle: styles.label,
          tabBarActiveTintColor: colors.black,
          tabBarInactiveTintColor: colors.gray5,
          tabBarIndicatorStyle: styles.indicator,
        }}
      >
        <Tab.Screen
          name="PhotoPreviewScreen"
          component={PhotoPreviewScreen}
          initialParams={initialParams}
          options={{ title: 'Images' }}
        />
        {hasVideos && (
          <Tab.Screen
            name="VideoPreviewScreen"
            component={VideoPreviewScreen}
            initialParams={initialParams}
            options={{ title: 'Videos' }}
          />
        )}
        {threeSixtyImage && (
          <Tab.Screen
            name="ThreeSixtyImageScreen"
            component={ThreeSixtyImageScreen}
            initialParams={initialParams}
            options={{ title: '360 Image' }}
          />
        )}
      </Tab.Navigator>
    </>
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  label: { fontSize: 14, textTransform: 'capitalize' },
  indicator: { height: 3, backgroundColor: colors.orange2 },
});
