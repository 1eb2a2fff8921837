import { Modal } from 'react-native';
import { MenuContentRoot } from '@/components/kv-mobile-components/menu/MenuContentRoot';

export const chooseFromLibraryMenuOption = 'Choose from Library';
export const takePhotoMenuOption = 'Take A Photo';

const menuSettings = {
  menuOptions: [chooseFromLibraryMenuOption, takePhotoMenuOption, 'Cancel'],
  cancelIndex: 2,
};

interface MainSectionMenuProps {
  /** Called with "Cancel" when the menu was closed without a choice. */
  onMenuOptionChoose: (option?: string) => void;
  onRequestClose: () => void;
}

/** A menu to choose where the photo comes from. */
export const MainSectionMenu = ({ onMenuOptionChoose, onRequestClose }: MainSectionMenuProps) => (
  <Modal transparent visible onRequestClose={onRequestClose}>
    <MenuContentRoot
      menuSettings={menuSettings}
      onMenuItemPress={(index) =>
        onMenuOptionChoose(menuSettings.menuOptions[index ?? menuSettings.cancelIndex])
      }
    />
  </Modal>
);
