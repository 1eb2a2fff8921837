import { ActionMenu } from '@/components/kv-mobile-components/menu/ActionMenu';

interface ServiceHistoryMenuProps {
  title: string;
  onEdit: () => void;
  onDelete: () => void;
  onClose: () => void;
}

export const ServiceHistoryMenu = ({ title, onEdit, onDelete, onClose }: ServiceHistoryMenuProps) => (
  <ActionMenu
    title={title}
    actions={{ 'Edit Service': onEdit, 'Delete Service': onDelete }}
    highlightedOption="Delete Service"
    onClose={onClose}
  />
);
