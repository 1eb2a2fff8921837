import { useNavigation } from '@react-navigation/native';
import { SCREENS } from '@/analytics/screens/screens';
import { Tooltip, TooltipTrigger } from '@/components/kv-mobile-components/tooltips';
import { Button, Icon, InfoCircle, Text, View } from '@/design-system';
import { LinkRewardsToolTip } from './LinkRewardsToolTip';

export interface LinkRewardsButtonsProps {
  bold?: boolean;
  /** The sheet around them closes first. */
  isBottomSheet?: boolean;
  /** The side on which the tooltip opens. */
  placement?: 'top' | 'bottom';
}

const params = {
  analyticsLinkName: 'Standalone Link Rewards Screen',
  screenInfoType: SCREENS.GenericStandaloneRewardsScreen,
};

/** Asks whether there is a rewards account already, and leads on by the answer. */
export function LinkRewardsButtons({
  bold = false,
  isBottomSheet = false,
  placement = 'top',
}: LinkRewardsButtonsProps) {
  const navigation = useNavigation();
  const open = (screen: 'StandaloneHasRewardsScreen' | 'StandaloneNoRewardsScreen') => {
    if (isBottomSheet) navigation.goBack();
    navigation.navigate('StandaloneRewardsNavigator', { screen, params });
  };
  return (
    <View align="center" gap={4} style={{ alignSelf: 'stretch' }}>
      <Tooltip
        backgroundColor="transparent"
        content={<LinkRewardsToolTip />}
        closeOnChildInteraction={false}
        placement={placement}
        topAdjustment={isBottomSheet ? -30 : 0}
      >
        <TooltipTrigger>
          <View direction="row" align="center" justify="center" gap={1}>
            <Text size="075" weight={bold ? 'bold' : 'regular'}>
              Do you have an Kestrova Rewards account{bold ? '' : ' or card'}?
            </Text>
            <Icon svg={InfoCircle} size={4} />
          </View>
        </TooltipTrigger>
      </Tooltip>
      <View gap={2} style={{ alignSelf: 'stretch' }}>
        <Button variant="secondary" onPress={() => open('StandaloneHasRewardsScreen')} style={round}>
          Yes, I have rewards
        </Button>
        <Button onPress={() => open('StandaloneNoRewardsScreen')} style={round}>
          No, Sign me up
        </Button>
      </View>
    </View>
  );
}

const round = { borderRadius: 22 };
