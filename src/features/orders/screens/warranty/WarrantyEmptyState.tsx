import { useNavigation } from '@react-navigation/native';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { PictureCircle } from '@/components/kv-mobile-components/images/PictureCircle';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { CONTACT_URL } from '@/core/constants';
import { Icon, Warranty } from '@/design-system';

export function WarrantyEmptyState() {
  const navigation = useNavigation();
  const contactUs = () => {
    trackEvent('warrantyContactUs', {
      customLinkName: `${getCurrentScreen()?.pageType ?? ''} warrantyContactUs`,
    });
    openInAppBrowser({ url: CONTACT_URL, navigation });
  };
  return (
    <View style={styles.state}>
      <PictureCircle color={colors.gray2}>
        <Icon svg={Warranty} size={16} />
      </PictureCircle>
      <Title>Not seeing your warranty?</Title>
      <TouchableOpacity
        accessibilityRole="link"
        accessibilityHint="Navigate to Kestrova Contact Us web page"
        onPress={contactUs}
      >
        <Body size={3} style={styles.text}>
          {'Warranties may take up to 24hrs to appear.\nIf you need further help please '}
          <Body size={3} underline>
            Contact Us.
          </Body>
        </Body>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  state: { alignItems: 'center', gap: 16, padding: 32 },
  text: { paddingVertical: 8, textAlign: 'center' },
});
