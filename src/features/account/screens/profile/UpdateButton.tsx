/*
 * Draws the button that submits an editor. The editor decides whether it can be pressed, but the
 * busy state comes from the store under the tag for profile updates, so no editor has to pass it
 * down.
 */
import { StyleSheet } from 'react-native';
import { LOADING_TAGS } from '@/core/constants';
import { useIsLoading } from '@/core/store/hooks';
import { Button } from '@/design-system';

interface UpdateButtonProps {
  isEnabled: boolean;
  onPress: () => void;
  testID?: string;
}

/** The save button of each profile editor. */
export const UpdateButton = ({ isEnabled, onPress, testID = 'save-changes-button' }: UpdateButtonProps) => (
  <Button
    size="large"
    disabled={!isEnabled}
    loading={useIsLoading(LOADING_TAGS.MY_PROFILE_UPDATE)}
    onPress={onPress}
    style={styles.button}
    attributes={{ testID }}
  >
    UPDATE
  </Button>
);

const styles = StyleSheet.create({ button: { marginTop: 8 } });
