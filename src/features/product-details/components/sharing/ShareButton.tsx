import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ActionShare, Icon } from '@/design-system';
import { showAlert } from '@/platform/alert';
import { share } from '@/platform/share';
import { getPageUrl } from '../../api/getPageUrl';

/** Shares the link to the page of a part, for the given vehicle. */
export async function shareItem(path: string, title: string, vehicleId = ''): Promise<void> {
  const message = getPageUrl(path, vehicleId);
  try {
    const outcome = await share({ title, message });
    if (outcome === 'copied') showAlert('Link copied', message);
  } catch (error) {
    showAlert((error as Error).message);
  }
}

interface ShareButtonProps {
  seoUrl: string;
  productName: string;
  catalogVehicleId?: string;
  style?: StyleProp<ViewStyle>;
}

export const ShareButton = ({ seoUrl, productName, catalogVehicleId, style }: ShareButtonProps) => (
  <Pressable
    role="button"
    aria-label="share button"
    testID="share-button"
    onPress={() => void shareItem(seoUrl, productName, catalogVehicleId)}
    style={({ pressed }) => [styles.button, pressed && styles.pressed, style]}
  >
    <Icon svg={ActionShare} color="600" />
  </Pressable>
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  pressed: { opacity: 0.5 },
});
