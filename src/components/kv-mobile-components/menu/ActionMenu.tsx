import { Modal } from 'react-native';
import { MenuContentRoot } from './MenuContentRoot';

interface ActionMenuProps {
  title?: string;
  /** The entries and their actions. "Cancel" is added automatically. */
  actions: Record<string, () => void>;
  highlightedOption?: string;
  /** Unmounts the menu. Called before the selected action, if any. */
  onClose: () => void;
  testID?: string;
}

/** A menu of actions that slides up over the screen. */
export function ActionMenu({ title, actions, highlightedOption, onClose, testID }: ActionMenuProps) {
  const names = Object.keys(actions);
  return (
    <Modal transparent visible testID={testID} onRequestClose={onClose}>
      <MenuContentRoot
        testID={testID && `${testID}-menu`}
        menuSettings={{ title, menuOptions: [...names, 'Cancel'], cancelIndex: names.length }}
        highlightedOption={highlightedOption}
        onMenuItemPress={(index) => {
          onClose();
          if (index !== null) Object.values(actions)[index]?.();
        }}
      />
    </Modal>
  );
}
