/*
 * Offers three actions for one store in a menu titled with its address: show its details, call it,
 * or get directions.
 */
import { ActionMenu } from '@/components/kv-mobile-components/menu/ActionMenu';
import { callNumber, getDirections } from '../../components/storeActions';
import type { StoreRecord } from '../../state/storeRecords';

interface StoreMenuProps {
  store: StoreRecord;
  onClose: () => void;
  /**
   * Asks for just this one call instead of the full navigation type. The details screen receives
   * the whole record, not a number to look up.
   */
  navigation: { navigate: (route: 'StoreDetailsInfo', params: { storeInfo: StoreRecord }) => void };
}

export const StoreMenu = ({ store, onClose, navigation }: StoreMenuProps) => (
  <ActionMenu
    title={store.address}
    actions={{
      'View Store Details': () => navigation.navigate('StoreDetailsInfo', { storeInfo: store }),
      'Call Store': () => void callNumber(store.phone),
      'Get Directions': () => void getDirections(store),
    }}
    onClose={onClose}
    testID="store-modal"
  />
);
