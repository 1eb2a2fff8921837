/*
 * Shows a question with an explanatory tooltip and two answer buttons beneath it. Both answers go
 * through `open`, which targets the same navigator and differs only in the screen name. The props
 * adjust wording, tooltip position and whether the current route is left first.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SCREENS } from '@/analytics/screens/screens';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { Tooltip } from '@/components/kv-mobile-components/tooltips/Tooltip';
import { TooltipTrigger } from '@/components/kv-mobile-components/tooltips/tooltipParts';
import { Button } from '@/design-system/button/Button';
import { Icon } from '@/design-system/icon/Icon';
import { InfoCircle } from '@/design-system/icons/icons';
import { Text } from '@/design-system/text/Text';
import { LinkRewardsToolTip } from './rewardsTooltips';

export interface LinkRewardsButtonsProps {
  /**
   * Also shortens the question: the words " or card" appear only when this is false.
   */
  bold?: boolean;
  /** Closes the surrounding sheet before the next screen opens. */
  isBottomSheet?: boolean;
  /** The side on which the tooltip opens. */
  placement?: 'top' | 'bottom';
}

/**
 * Shared by both answers, so the two screens receive the same analytics values.
 */
const params = {
  analyticsLinkName: 'Standalone Link Rewards Screen',
  screenInfoType: SCREENS.GenericStandaloneRewardsScreen,
};

/** Asks whether the customer already has a rewards account, and opens the screen to link or create one. */
export function LinkRewardsButtons({
  bold = false,
  isBottomSheet = false,
  placement = 'top',
}: LinkRewardsButtonsProps) {
  const navigation = useNavigation();
  const isStacked = useIsStacked();
  // Side by side, `flex: 1` gives the buttons equal widths. In a column it would act on their
  // height instead, so it is dropped when stacked.
  const button = [styles.button, !isStacked && styles.half];
  const open = (screen: 'StandaloneHasRewardsScreen' | 'StandaloneNoRewardsScreen') => {
    // Going back has to come first: after `navigate`, the new screen would be on top, and `goBack`
    // would close that one and leave the sheet open.
    if (isBottomSheet) navigation.goBack();
    // `screen` names the route inside the nested navigator, and `params` is passed on to that
    // route.
    navigation.navigate('StandaloneRewardsNavigator', { screen, params });
  };
  return (
    <View style={styles.whole}>
      <Tooltip
        backgroundColor="transparent"
        content={<LinkRewardsToolTip />}
        closeOnChildInteraction={false}
        placement={placement}
        topAdjustment={isBottomSheet ? -30 : 0}
      >
        <TooltipTrigger>
          <View style={styles.question}>
            <Text size="075" weight={bold ? 'bold' : 'regular'}>
              Do you have an Kestrova Rewards account{bold ? '' : ' or card'}?
            </Text>
            <Icon svg={InfoCircle} size={4} />
          </View>
        </TooltipTrigger>
      </Tooltip>
      <View style={[styles.buttons, isStacked && styles.column]}>
        <Button variant="secondary" onPress={() => open('StandaloneHasRewardsScreen')} style={button}>
          Yes, I have rewards
        </Button>
        <Button onPress={() => open('StandaloneNoRewardsScreen')} style={button}>
          No, Sign me up
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { alignSelf: 'stretch', alignItems: 'center', gap: 16 },
  question: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: 8 },
  column: { flexDirection: 'column' },
  button: { paddingHorizontal: 0, borderRadius: 22 },
  half: { flex: 1 },
});
