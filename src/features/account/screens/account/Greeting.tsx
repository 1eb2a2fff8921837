/*
 * Shows the greeting row at the top of the account page, with the ways to the profile and to
 * signing out. `authorized` switches on the profile link, the touchable title and the menu button
 * together; a guest sees just the icon and the text. The menu is mounted while the row's own state
 * says it is open, and it reports back through `onClose`. Signing out runs through the store, with
 * the parent navigator passed along.
 */
import type { StackNavigationProp } from '@react-navigation/stack';
import { useState } from 'react';
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { ActionMenu } from '@/components/kv-mobile-components/menu/ActionMenu';
import { Body, Subtitle } from '@/components/kv-mobile-components/typography';
import { logout } from '@/core/session/signOut';
import { useAppDispatch } from '@/core/store/hooks';
import type { AccountRoutes } from '@/navigation/routes';
import { AccountIcon } from '../../components/accountIcons';

interface GreetingProps {
  /**
   * The part after "Good", such as "Morning, Dana", which is shown as "Good Morning, Dana".
   */
  title: string;
  authorized: boolean;
  navigation: StackNavigationProp<AccountRoutes, 'Account'>;
}

/** Greets the customer. A signed-in customer can open their profile and sign out here. */
export function Greeting({ title, authorized, navigation }: GreetingProps) {
  // Held here and not in the menu, because closing unmounts the menu.
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // Shared by the title and the "View Profile" link, so both open the same screen. The title is
  // disabled for guests, and the link isn't rendered for them.
  const goToProfileDetails = () => navigation.navigate('Profile');
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {/* A large touch target. Screen readers use the link below. */}
        <Pressable
          accessible={false}
          tabIndex={-1}
          disabled={!authorized}
          onPress={goToProfileDetails}
          style={styles.line}
        >
          <AccountIcon />
          <Subtitle size={1} bold role="heading" numberOfLines={1}>
            {`Good ${title}`}
          </Subtitle>
        </Pressable>
        {authorized && (
          <Pressable role="button" onPress={goToProfileDetails} style={styles.link}>
            <Body underline color={colors.gray5}>
              View Profile
            </Body>
          </Pressable>
        )}
      </View>
      {authorized && (
        <TouchableOpacity
          testID="greeting-menu-touchable"
          accessibilityRole="button"
          aria-label="Account options"
          onPress={() => setIsMenuOpen(true)}
          style={styles.menu}
        >
          <SharedIcon icon={KVIconList.moreAndroid} size={24} color={colors.black} />
        </TouchableOpacity>
      )}
      {isMenuOpen && <AccountMenu navigation={navigation} onClose={() => setIsMenuOpen(false)} />}
    </View>
  );
}

interface AccountMenuProps {
  navigation: StackNavigationProp<AccountRoutes, 'Account'>;
  /**
   * Must unmount the menu, which has no open or closed state of its own.
   */
  onClose: () => void;
}

export function AccountMenu({ navigation, onClose }: AccountMenuProps) {
  // `logout` is dispatched to the store, and its result is dropped with `void`: nothing here waits
  // for the sign-out or handles its outcome.
  const dispatch = useAppDispatch();
  // Resets all tabs, so that no screen of this customer stays open.
  const signOut = () => void dispatch(logout(true, navigation.getParent()));
  return <ActionMenu actions={{ 'Sign Out': signOut }} highlightedOption="Sign Out" onClose={onClose} />;
}

/**
 * The title line, the link and the menu button are at least 44 high, to be easy to touch. `texts`
 * takes the remaining width, which keeps the menu button at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingTop: 8, paddingLeft: 16 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  link: {
    alignSelf: 'flex-start',
    minHeight: 44,
    paddingLeft: 32,
    paddingRight: 16,
  },
  menu: { alignItems: 'center', justifyContent: 'center', width: 56, height: 44 },
});
