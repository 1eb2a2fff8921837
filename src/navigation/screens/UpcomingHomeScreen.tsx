import { CommonActions, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body, Caption, Title } from '@/components/kv-mobile-components/typography';
import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector } from '@/core/store/hooks';
import { getLoadingSelector } from '@/core/store/loading';
import { Button } from '@/design-system/button/Button';
import { KestrovaLogo } from '@/design-system/logos/KestrovaLogo';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import type { HomeRoutes } from '../routes';

const NO_VEHICLE = ['No vehicle selected', 'Tell us what you drive to find parts that fit'];
/** Keeps the lines free until it is known what stands in them. */
const UNKNOWN = ['\u00A0', '\u00A0'];

/** Stands in for Home until it is built: the vehicle that the customer shops for, and the way to the garage. */
export function UpcomingHomeScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<HomeRoutes, 'Home'>>();
  const { top } = useSafeAreaInsets();
  const vehicle = useAppSelector(getDefaultVehicle);
  const isLoading = useAppSelector((state) => getLoadingSelector(state, LOADING_TAGS.GET_PROFILE_DETAILS));
  const [caption, title] = vehicle
    ? ['Currently shopping for', vehicle.displayName]
    : isLoading
      ? UNKNOWN
      : NO_VEHICLE;
  const modalScreenName = params?.modalScreenName;

  // A link asked for a screen on top of Home.
  useEffect(() => {
    if (!modalScreenName) return;
    navigation.dispatch(CommonActions.navigate(modalScreenName));
    navigation.dispatch(CommonActions.setParams({ modalScreenName: undefined }));
  }, [modalScreenName, navigation]);

  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + 24 }]}>
      <KestrovaLogo variant="full" width={170} height={40} />
      <View style={styles.card}>
        <Caption color={colors.gray5}>{caption}</Caption>
        <Title>{title}</Title>
        <Button style={styles.button} onPress={() => navigation.navigate('VehicleTab')}>
          Go to my garage
        </Button>
      </View>
      <Body color={colors.gray5}>
        We're still working on the rest of this page. Offers, your store and your orders will be here.
      </Body>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: 16, paddingBottom: 24 },
  card: { gap: 4, padding: 16, borderWidth: 1, borderColor: colors.gray2, borderRadius: 8 },
  button: { marginTop: 16 },
});
