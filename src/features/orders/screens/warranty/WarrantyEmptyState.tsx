/*
 * Tells customers without a listed warranty that it may take a day to appear, and offers a way to
 * get help. The whole text is one link, not just the underlined words, so the press target is
 * large. A press first reports an event and then opens the contact page in the in-app browser.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { EmptyList } from '@/components/kv-mobile-components/lists/EmptyList';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { CONTACT_URL } from '@/core/constants';
import { Icon, Warranty } from '@/design-system';

export function WarrantyEmptyState() {
  const navigation = useNavigation();
  const contactUs = () => {
    // The page type is read before the browser opens, so the event carries the screen on which the
    // link was pressed. Without a page type, `??` keeps the word "undefined" out of the name.
    trackEvent('warrantyContactUs', {
      customLinkName: `${getCurrentScreen()?.pageType ?? ''} warrantyContactUs`,
    });
    openInAppBrowser({ url: CONTACT_URL, navigation });
  };
  return (
    <EmptyList picture={<Icon svg={Warranty} size={16} color="600" />}>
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
    </EmptyList>
  );
}

const styles = StyleSheet.create({ text: { paddingVertical: 8, textAlign: 'center' } });
