/*
 * Shows a scrolling page with a picture, the list of benefits and the sign-in buttons, under a
 * toolbar that floats on top. Scrolling feeds one boolean, `isBelowPicture`, which switches the
 * toolbar's look. `useRewardsSignIn` supplies the actions and decides, through `isStreamlined`,
 * whether one combined button or two separate choices appear. It also closes the screen once the
 * customer is signed in.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import { ModalStatusBar } from '@/components/kv-mobile-components/modal/ModalStatusBar';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';
import { Body } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system';
import type { RootRoutes } from '@/navigation/routes';
import { KestrovaRewardsLogo } from '../components/icons/KestrovaRewardsLogo';
import { AlreadyMember } from '../components/join-rewards/AlreadyMember';
import { RewardsBenefitsWithIcons } from '../components/join-rewards/RewardsBenefitsWithIcons';
import { useRewardsSignIn } from '../components/join-rewards/useRewardsSignIn';

/**
 * Used only to work out when the toolbar changes; it doesn't set the toolbar's height, so the two
 * have to be kept in step.
 */
const TOOLBAR_HEIGHT = 56;

/** Lists the benefits of a rewards account, with buttons to sign in or create one. */
export function RewardsBenefitsScreen({ navigation }: StackScreenProps<RootRoutes, 'RewardsBenefitsModal'>) {
  // On a device without a bottom inset the value is 0, and the padding of the page falls back to
  // 28.
  const { bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  // Keeps the proportions of 414 by 293 at any window width: 414 gives 293, and 828 gives 586. The
  // width comes from a hook, so a rotation recalculates it.
  const pictureHeight = (width * 293) / 414;
  // Turns true when the picture's lower edge passes under the toolbar. At a width of 414 that is
  // an offset above 293 - 56 = 237. Scroll events come often, but setting the same boolean again
  // changes nothing, so the page redraws when the limit is crossed.
  const [isBelowPicture, setIsBelowPicture] = useState(false);
  // The 'benefits' entry sets the analytics names and how many screens to go back after signing
  // in.
  const { isStreamlined, signInOrCreate, signUp, signIn } = useRewardsSignIn('benefits');
  return (
    <View style={styles.screen}>
      <ModalStatusBar />
      <ScrollView
        onScroll={({ nativeEvent }) =>
          setIsBelowPicture(nativeEvent.contentOffset.y > pictureHeight - TOOLBAR_HEIGHT)
        }
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingBottom: bottom || 28 }}
      >
        <Image
          source={require('../../../../assets/images/Earn_Rewards_V2.png')}
          resizeMode="contain"
          style={{ width, height: pictureHeight }}
        />
        <View style={styles.content}>
          <KestrovaRewardsLogo width="80%" />
          <Body style={styles.text}>
            Join now for free and take advantage of these exclusive member benefits:
          </Body>
          <RewardsBenefitsWithIcons />
          {isStreamlined ? (
            <Button onPress={signInOrCreate} style={styles.round}>
              SIGN IN OR CREATE ACCOUNT
            </Button>
          ) : (
            <>
              <Button onPress={signUp}>Join Today</Button>
              <AlreadyMember onPress={signIn} />
            </>
          )}
        </View>
      </ScrollView>
      {/* The toolbar is transparent over the picture and opaque over the text. */}
      <View style={[styles.toolbar, isBelowPicture && styles.bar]}>
        <ModalToolbar
          transparent={!isBelowPicture}
          shouldDisplayShadow={isBelowPicture}
          backIcon={KVIconList.closeAndroid}
          closeIconColor={isBelowPicture ? undefined : colors.white}
          onBack={navigation.goBack}
        />
      </View>
    </View>
  );
}

/**
 * `toolbar` is positioned from the left only, so over the picture it is as wide as its content.
 * `bar` adds `right: 0`, which stretches it across the screen once it is opaque.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  toolbar: { position: 'absolute', top: 0, left: 0 },
  bar: { right: 0 },
  content: { padding: 16 },
  text: { marginTop: 16, marginBottom: 24 },
  round: { borderRadius: 22 },
});
