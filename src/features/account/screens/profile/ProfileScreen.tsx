/*
 * Shows the profile from the store and opens an editor for the row that was pressed. Data goes one
 * way: a load or a save changes the store, and the selectors here pass the new values to the rows.
 * The editors sit outside the page as sheets and are reached through a ref. Until the first load
 * has succeeded, and during each save, a loading indicator is shown on the page.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SCREENS } from '@/analytics';
import { useReportScreen } from '@/analytics/screens/useReportScreen';
import { colors } from '@/components/kv-mobile-components';
import { ScreenWithSheets } from '@/components/kv-mobile-components/bottom-sheet/ScreenWithSheets';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { StickyHeader } from '@/components/kv-mobile-components/sticky-header/StickyHeader';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import { formattedPhoneNumber } from '@/core/formatters';
import type { AddressInfo } from '@/core/session/accountMappers';
import { fetchUserDetails } from '@/core/session/sessionApi';
import { customerAddressInfo, customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { leaveScreen } from '@/navigation/leaveScreen';
import type { AccountRoutes } from '@/navigation/routes';
import { isScreenVisible, useOnReturn } from '@/navigation/useOnReturn';
import { showAlert } from '@/platform/alert';
import { AccountLink } from '../../components/AccountLink';
import { type Mode, Modes } from '../../state/modes';
import { PreferenceCenter } from './PreferenceCenter';
import { ProfileDetailsBlock, ProfileDetailsSection } from './ProfileDetails';
import { ProfileEditors, type ProfileEditorsHandle } from './ProfileEditors';
import { useSaveProfile } from './useSaveProfile';

/**
 * Leaves out missing parts along with their separators. For example, address1 "A", city "B", state
 * "C" and postalCode "1" give "A", a line break and "B, C 1". If all parts are empty the result is
 * an empty string, so the row offers "Add" instead of "Edit".
 */
const toLines = ({ address1, address2, city, state, postalCode }: AddressInfo) =>
  [
    address1 && `${address1}\n`,
    address2 && `${address2}\n`,
    city && `${city}, `,
    state && `${state} `,
    postalCode,
  ]
    .filter(Boolean)
    .join('');

/** Shows the customer's details and lets them edit each one. */
export function ProfileScreen({ navigation }: StackScreenProps<AccountRoutes, 'Profile'>) {
  const { firstName, lastName, phoneNumber, email } = useAppSelector(customerInfoSelector);
  const address = useAppSelector(customerAddressInfo);
  // Null stands for a profile that hasn't been loaded. The flag also decides whether a failed load
  // is shown to the customer and whether a return to the screen loads again.
  const isLoaded = useAppSelector(({ user }) => user.profileAdditionalInfo !== null);
  const editors = useRef<ProfileEditorsHandle>(null);
  // The editors and the preference center share this one save, so a change from one is ignored
  // while a change from the other is being saved.
  const [sendUpdateProfileRequest, isSaving] = useSaveProfile();
  const edit = (mode: Mode) => editors.current?.open(mode);

  useReportScreen(SCREENS.MyProfile);

  // Loads the profile on each visit. Another phone may have changed it, and an editor would save the old values again.
  const [runOne] = useOneAtATime();
  // A failed load gives an alert only if there is no profile to show and the customer is still on
  // this screen. If an earlier profile is in the store, the failure stays silent and the old
  // details remain.
  const load = () =>
    runOne(async () => {
      // If the customer is on another screen, the profile loads again when they return.
      if ((await fetchUserDetails()) || isLoaded || !isScreenVisible(navigation)) return;
      // The only button leaves the screen, because without a profile the page would keep showing
      // the loading indicator.
      showAlert('Error', SOMETHING_WENT_WRONG, [{ text: 'OK', onPress: () => leaveScreen(navigation) }]);
    });
  // As an effect event, `load` can be called from an effect with no dependencies. The effect then
  // runs on mount and not again whenever `load` is created anew by a render.
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);
  // Makes up for a first load that failed while another screen was in front, when no alert was
  // shown. Once a profile is there, a return doesn't load it again.
  useOnReturn(() => {
    if (!isLoaded) void load();
  });

  return (
    <ScreenWithSheets
      sheets={<ProfileEditors ref={editors} save={sendUpdateProfileRequest} isSaving={isSaving} />}
    >
      <View style={styles.screen}>
        <StickyHeader
          headerTitle="Profile"
          accessibilityRole="header"
          staticTitle
          rightButton={null}
          onBackPress={navigation.goBack}
        />
        <View style={styles.page}>
          <ScrollView contentContainerStyle={styles.blocks}>
            <ProfileDetailsBlock headerTitle="About Me">
              <ProfileDetailsSection
                headerTitle="Name"
                detailText={`${firstName ?? ''} ${lastName ?? ''}`}
                mode={Modes.EDIT_NAME_MODE}
                onEditPress={edit}
              />
              <ProfileDetailsSection
                headerTitle="Phone Number"
                detailText={formattedPhoneNumber(phoneNumber ?? '')}
                mode={Modes.EDIT_PHONE_NUMBER_MODE}
                onEditPress={edit}
              />
              <ProfileDetailsSection
                isLastSection
                headerTitle="Address"
                detailText={toLines(address)}
                mode={Modes.EDIT_ADDRESS_MODE}
                onEditPress={edit}
              />
            </ProfileDetailsBlock>
            <ProfileDetailsBlock headerTitle="My Account">
              <ProfileDetailsSection
                headerTitle="Email"
                detailText={email ?? ''}
                mode={Modes.EDIT_EMAIL_MODE}
                onEditPress={edit}
              />
              <ProfileDetailsSection
                isLastSection
                headerTitle="Password"
                detailText="*************"
                mode={Modes.EDIT_PASSWORD_MODE}
                onEditPress={edit}
              />
            </ProfileDetailsBlock>
            <PreferenceCenter save={sendUpdateProfileRequest} />
            <View style={styles.strip}>
              <AccountLink
                bold
                title="Delete Account"
                onPress={() => navigation.navigate('AccountDeletionNavigator')}
              />
            </View>
          </ScrollView>
          <Loading isLoading={!isLoaded || isSaving} />
        </View>
      </View>
    </ScreenWithSheets>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  page: { flex: 1, backgroundColor: colors.gray1 },
  blocks: { gap: 12, paddingVertical: 12 },
  strip: { backgroundColor: colors.white },
});
