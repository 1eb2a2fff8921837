import type { StackNavigationProp } from '@react-navigation/stack';
import { Modal } from 'react-native';
import { MenuContentRoot } from '@/components/kv-mobile-components/menu/MenuContentRoot';
import { logout } from '@/core/session/signOut';
import { useAppDispatch } from '@/core/store/hooks';
import type { AccountRoutes } from '@/navigation/routes';

interface AccountMenuProps {
  navigation: StackNavigationProp<AccountRoutes, 'Account'>;
  /** The menu has gone, by a choice or without one. */
  onClose: () => void;
}

const SIGN_OUT = 'Sign Out';
const menuOptions = [SIGN_OUT, 'Cancel'];

export function AccountMenu({ navigation, onClose }: AccountMenuProps) {
  const dispatch = useAppDispatch();
  return (
    <Modal transparent visible onRequestClose={onClose}>
      <MenuContentRoot
        menuSettings={{ menuOptions, cancelIndex: menuOptions.indexOf('Cancel') }}
        highlightedOption={SIGN_OUT}
        onMenuItemPress={(index) => {
          onClose();
          // The tabs themselves start anew, with nothing left open in any of them.
          if (index === menuOptions.indexOf(SIGN_OUT)) void dispatch(logout(true, navigation.getParent()));
        }}
      />
    </Modal>
  );
}
