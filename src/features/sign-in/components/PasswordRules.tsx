import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Tooltip } from '@/components/kv-mobile-components/tooltips/Tooltip';
import {
  TooltipBodyContainer,
  TooltipBodyText,
  ToolTipGotItLink,
  TooltipTitle,
  TooltipTitleContainer,
  TooltipTrigger,
} from '@/components/kv-mobile-components/tooltips/tooltipParts';
import { CheckmarkCircle, Icon, InfoCircle, Text, useTheme } from '@/design-system';
import { roleForLabel } from '@/platform/screen-reader';
import { getPasswordErrors, passwordErrorMessages as messages } from '../state/passwordSchema';

const rules = [
  {
    label: 'Between 8 and 30 characters',
    messages: [messages.passwordMinCharacters, messages.passwordMaxCharacters],
    testID: 'char-rule-icon-',
  },
  { label: 'At least 1 number', messages: [messages.containsNumber], testID: 'contains-number-rule-icon-' },
  { label: 'At least 1 letter', messages: [messages.containsLetter], testID: 'contains-letter-rule-icon-' },
  {
    label: 'At least 1 special character',
    messages: [messages.containsSpecialCharacter],
    testID: 'contains-special-char-rule-icon-',
  },
];

export const PasswordRulesInfoTooltipContent = () => (
  <>
    <TooltipTitleContainer>
      <TooltipTitle>WHAT’S THIS?</TooltipTitle>
    </TooltipTitleContainer>
    <TooltipBodyContainer>
      <TooltipBodyText>{'At least 1 special character\n ~!@#$%^&*-+=`|(){}[]:;”’<>,.?/</> '}</TooltipBodyText>
      <ToolTipGotItLink />
    </TooltipBodyContainer>
  </>
);

function RuleIcon({ isMet, testID }: { isMet: boolean; testID: string }) {
  const { theme } = useTheme();
  return (
    <View accessible role={roleForLabel} aria-label={isMet ? 'Completed' : 'Incomplete'}>
      {isMet ? (
        <Icon svg={CheckmarkCircle} size={4} color="success" attributes={{ testID: `${testID}filled` }} />
      ) : (
        <View testID={`${testID}not-filled`} style={[styles.ring, { borderColor: theme['color-400'] }]} />
      )}
    </View>
  );
}

interface PasswordRulesProps {
  password: string;
  style?: StyleProp<ViewStyle>;
}

/** Shows which rules a new password meets. Renders nothing once it meets all. */
export function PasswordRules({ password, style }: PasswordRulesProps) {
  const errors = getPasswordErrors(password);
  if (errors.length === 0) return null;
  return (
    <View testID="password-rules" style={[styles.rules, style]}>
      <Text size="087">Your password must have:</Text>
      {rules.map((rule) => {
        const isMet = !rule.messages.some((message) => errors.includes(message));
        const label = (
          <Text size="087" color="500">
            {rule.label}
          </Text>
        );
        return (
          <View key={rule.label} style={styles.rule}>
            <RuleIcon isMet={isMet} testID={rule.testID} />
            {rule.messages.includes(messages.containsSpecialCharacter) ? (
              <Tooltip
                placement="top"
                backgroundColor="transparent"
                content={<PasswordRulesInfoTooltipContent />}
                childrenWrapperStyle={styles.tooltip}
              >
                <TooltipTrigger>
                  <View style={styles.rule}>
                    {label}
                    <Icon svg={InfoCircle} size={5} />
                  </View>
                </TooltipTrigger>
              </Tooltip>
            ) : (
              label
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  rules: { gap: 8 },
  rule: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tooltip: { flexShrink: 1 },
  ring: { width: 16, height: 16, borderWidth: 1, borderRadius: 8 },
});
