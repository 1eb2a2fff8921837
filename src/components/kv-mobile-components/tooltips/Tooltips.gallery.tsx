import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design-system/icon/Icon';
import { InfoCircle } from '@/design-system/icons/icons';
import { colors } from '../colors/colors';
import { Body } from '../typography';
import { Tooltip } from './Tooltip';
import {
  TooltipBodyContainer,
  TooltipBodyText,
  ToolTipGotItLink,
  TooltipNewBadge,
  TooltipTitle,
  TooltipTitleContainer,
  TooltipTrigger,
} from './tooltipParts';

const styles = StyleSheet.create({
  room: { paddingTop: 120 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  first: { marginBottom: 40 },
  trigger: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});

const rules = (
  <>
    <TooltipTitleContainer>
      <TooltipTitle>WHAT’S THIS?</TooltipTitle>
      <TooltipNewBadge />
    </TooltipTitleContainer>
    <TooltipBodyContainer>
      <TooltipBodyText lineHeight={1.5}>
        At least 1 special character. These are allowed: ! # $ % & * + - . / = ? @ _
      </TooltipBodyText>
      <ToolTipGotItLink />
    </TooltipBodyContainer>
  </>
);
const short = <TooltipBodyText>Your store decides.</TooltipBodyText>;

const Trigger = ({ text }: { text: string }) => (
  <TooltipTrigger>
    <View style={styles.trigger}>
      <Body>{text}</Body>
      <Icon svg={InfoCircle} size={5} />
    </View>
  </TooltipTrigger>
);

export default {
  'press an icon': (
    <View style={styles.room}>
      <Tooltip content={rules} backgroundColor={colors.transparent} childrenWrapperStyle={styles.first}>
        <Trigger text="1 special character" />
      </Tooltip>
      <View style={styles.row}>
        <Tooltip content={short} backgroundColor={colors.transparent}>
          <Trigger text="Left" />
        </Tooltip>
        <Tooltip content={short} placement="bottom">
          <Trigger text="Below" />
        </Tooltip>
        <Tooltip content={rules} backgroundColor={colors.transparent}>
          <Trigger text="Right" />
        </Tooltip>
      </View>
    </View>
  ),
};
