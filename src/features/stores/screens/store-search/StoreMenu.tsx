import { Modal } from 'react-native';
import { MenuContentRoot } from '@/components/kv-mobile-components/menu/MenuContentRoot';
import { callNumber, getDirections } from '../../components/storeActions';
import type { StoreRecord } from '../../state/storeRecords';

interface StoreMenuProps {
  store: StoreRecord;
  /** The back button was pressed. */
  onRequestClose: () => void;
  /** Whatever was chosen has been done. */
  onFinishMenuProcessing: () => void;
  navigation: { navigate: (route: 'StoreDetailsInfo', params: { storeInfo: StoreRecord }) => void };
}

const options = ['View Store Details', 'Call Store', 'Get Directions', 'Cancel'];
const cancelIndex = options.length - 1;

/** What can be done with one store of the list. */
export function StoreMenu({ store, onRequestClose, onFinishMenuProcessing, navigation }: StoreMenuProps) {
  const actions = [
    () => navigation.navigate('StoreDetailsInfo', { storeInfo: store }),
    () => void callNumber(store.phone),
    () => void getDirections(store),
  ];
  return (
    <Modal transparent visible testID="store-modal" onRequestClose={onRequestClose}>
      <MenuContentRoot
        testID="store-modal-menu"
        menuSettings={{ title: store.address, menuOptions: options, cancelIndex }}
        onMenuItemPress={(index) => {
          if (index !== null) actions[index]?.();
          onFinishMenuProcessing();
        }}
      />
    </Modal>
  );
}
