import { Modal } from 'react-native';
import { MenuContentRoot } from './MenuContentRoot';

interface ActionMenuProps {
  title?: string;
  /** What each entry does. "Cancel" follows by itself. */
  actions: Record<string, () => void>;
  highlightedOption?: string;
  /** Takes the menu away. Comes before what was chosen, if anything was. */
  onClose: () => void;
  testID?: string;
}

/** What can be done with something, in a menu that slides up over the screen. */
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
