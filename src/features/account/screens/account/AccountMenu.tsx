import type { StackNavigationProp } from '@react-navigation/stack';
import { ActionMenu } from '@/components/kv-mobile-components/menu/ActionMenu';
import { logout } from '@/core/session/signOut';
import { useAppDispatch } from '@/core/store/hooks';
import type { AccountRoutes } from '@/navigation/routes';

interface AccountMenuProps {
  navigation: StackNavigationProp<AccountRoutes, 'Account'>;
  onClose: () => void;
}

export function AccountMenu({ navigation, onClose }: AccountMenuProps) {
  const dispatch = useAppDispatch();
  // The tabs themselves start anew, with nothing left open in any of them.
  const signOut = () => void dispatch(logout(true, navigation.getParent()));
  return <ActionMenu actions={{ 'Sign Out': signOut }} highlightedOption="Sign Out" onClose={onClose} />;
}
