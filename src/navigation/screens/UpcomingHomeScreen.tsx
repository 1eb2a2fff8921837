/*
 * Shows the logo, the chosen vehicle and a note, and passes a requested screen on to the
 * navigator. The name of that screen arrives in the route's parameters; an effect navigates to it
 * and then clears the parameter.
 */
import { CommonActions, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body } from '@/components/kv-mobile-components/typography';
import { KestrovaLogo } from '@/design-system/logos/KestrovaLogo';
import type { HomeRoutes } from '../routes';
import { ChosenVehicle } from './ChosenVehicle';

/** Stands in for Home until it is built. */
export function UpcomingHomeScreen() {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const { params } = useRoute<RouteProp<HomeRoutes, 'Home'>>();
  // Params are undefined when Home was opened without any, and then there is nothing to pass on.
  const modalScreenName = params?.modalScreenName;

  // A link asked for a screen on top of Home.
  useEffect(() => {
    if (!modalScreenName) return;
    navigation.dispatch(CommonActions.navigate(modalScreenName));
    // If the name stayed set, a second link to the same screen wouldn't change the dependency and
    // so wouldn't open. Clearing it runs the effect once more, which ends at the check above.
    navigation.dispatch(CommonActions.setParams({ modalScreenName: undefined }));
  }, [modalScreenName, navigation]);

  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingTop: top + 24 }]}>
      <KestrovaLogo variant="full" width={170} height={40} />
      <ChosenVehicle />
      <Body color={colors.gray5}>
        We're still working on the rest of this page. Offers, your store and your orders will be here.
      </Body>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.gray1 },
  content: { gap: 24, paddingHorizontal: 16, paddingBottom: 24 },
});
