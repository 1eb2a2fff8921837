import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SCREENS } from '@/analytics';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import {
  getInAppStreamlinedFlowEnabled,
  getWebViewStreamlinedFlowEnabled,
} from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import { Button } from '@/design-system';
import { LineLink } from '@/features/cart/components/line/LineLink';
import type { RootRoutes } from '@/navigation/routes';

/** A guest wants to save a part: that takes an account. Signing in takes the part along. */
export function SFLGuestUserBottomSheet({
  route,
  navigation,
}: StackScreenProps<RootRoutes, 'SFLGuestUserBottomSheet'>) {
  const isInApp = useAppSelector(getInAppStreamlinedFlowEnabled);
  const isWebView = useAppSelector(getWebViewStreamlinedFlowEnabled);
  const { bottom } = useSafeAreaInsets();

  function open(name: 'StreamlinedLoginModal' | 'SignUpModal' | 'SignInModal') {
    const params = {
      numberOfScreensToGoBack: 2,
      analyticsLinkName: 'SaveForLater',
      screenInfoType: SCREENS.CartScreen,
      saveForLaterItemSku: route.params.saveForLaterItemSku,
      loginInteractionMethod: 'saveForLater',
    };
    if (isInApp) navigation.navigate('StreamlinedLogin', { screen: 'EmailScreen', params });
    else navigation.navigate(name, params);
  }

  return (
    <View style={[styles.content, { paddingBottom: bottom + 16 }]}>
      <Title size={3} role="heading" style={styles.text}>
        {"Kestrova's new Save for Later feature is waiting!"}
      </Title>
      <Body style={styles.text}>
        Join Kestrova today to save your favorite items for later and never miss out on our fantastic deals.
      </Body>
      {isInApp || isWebView ? (
        <Button size="large" onPress={() => open('StreamlinedLoginModal')} style={styles.button}>
          SIGN IN OR CREATE ACCOUNT
        </Button>
      ) : (
        <>
          <Button size="large" onPress={() => open('SignUpModal')} style={styles.button}>
            JOIN TODAY
          </Button>
          <LineLink title="Already a member? Sign in" onPress={() => open('SignInModal')} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, paddingHorizontal: 24 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 12 },
});
