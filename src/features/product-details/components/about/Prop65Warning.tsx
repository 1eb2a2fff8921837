import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { Overline } from '@/components/kv-mobile-components/typography';

/** The state of California's site about these warnings. */
const WARNINGS_SITE = 'www.P65Warnings.ca.gov';
const SHORT = 'Cancer and Reproductive Harm';
const LONG =
  'This product can expose you to chemicals including lead, which is known to the state of California to cause Cancer and birth defects or other reproductive harm. For more information go to';

interface Prop65WarningProps {
  /** Names the chemical. */
  specialMessage?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const Prop65Warning = ({ specialMessage = false, style }: Prop65WarningProps) => (
  <View style={[styles.row, style]}>
    <SharedIcon icon={KVIconList.mfWarning} size={13} color={colors.stateYellow} />
    <Overline style={styles.text}>
      <Overline bold>WARNING:</Overline> {specialMessage ? LONG : SHORT} {WARNINGS_SITE}
    </Overline>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 4 },
  text: { flex: 1 },
});
