import { Modal } from 'react-native';
import { MenuContentRoot } from '@/components/kv-mobile-components/menu/MenuContentRoot';

interface ServiceHistoryMenuProps {
  title: string;
  onEdit: () => void;
  onDelete: () => void;
  /** Comes before anything that was chosen. */
  onRequestClose: () => void;
}

const menuOptions = ['Edit Service', 'Delete Service', 'Cancel'];

export const ServiceHistoryMenu = ({ title, onEdit, onDelete, onRequestClose }: ServiceHistoryMenuProps) => (
  <Modal transparent visible onRequestClose={onRequestClose}>
    <MenuContentRoot
      menuSettings={{ title, menuOptions, cancelIndex: 2 }}
      highlightedOption="Delete Service"
      onMenuItemPress={(index: number | null) => {
        onRequestClose();
        if (index === 0) onEdit();
        if (index === 1) onDelete();
      }}
    />
  </Modal>
);
