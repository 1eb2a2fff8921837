/*
 * Shows the details of one account found by a search. When there are several, it adds a radio
 * button, and a press on the button or on the text reports the whole match to the parent. The
 * parent holds the selection and passes it back, and the row compares it with its own match to
 * decide whether it is active.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { KVRadioButton } from '@/components/kv-mobile-components/cards/KVRadioButton';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body } from '@/components/kv-mobile-components/typography';
import { formatPhoneNumber } from '@/core/formatters';
import type { CustomerMatch } from '../../api/customerLookup';

/** Identifies a match within one search. Not every match has a linking id. */
export const getMatchKey = ({ rewardsLinkingId, rewardsId }: CustomerMatch) =>
  rewardsLinkingId || rewardsId || '';

/**
 * Identity is tested first, so a match without any id can still be recognised as the selected
 * object. Empty keys don't count as equal: two different matches without ids stay distinct, while
 * two copies with the key "7" are the same.
 */
const isSameMatch = (first: CustomerMatch, second?: CustomerMatch | null) =>
  !!second && (first === second || (getMatchKey(first) !== '' && getMatchKey(first) === getMatchKey(second)));

interface CustomerMatchInfoProps {
  customerMatch: CustomerMatch;
  /**
   * Null and undefined both mean that nothing is selected.
   */
  selectedCustomerMatch?: CustomerMatch | null;
  onSelectCustomerMatch: (match: CustomerMatch) => void;
  /** Adds a radio button to choose this match. */
  multipleMatches: boolean;
}

/**
 * Names are lowercased before being capitalised for display, because capitalising alone wouldn't
 * touch the rest of a name in capitals: "ANN LEE" becomes "ann lee" first. Filtering the parts
 * avoids a stray space when one of them is missing.
 */
const getLines = ({ firstName, lastName, ...match }: CustomerMatch) => [
  { label: 'Name:', value: [firstName, lastName].filter(Boolean).join(' ').toLowerCase(), capitalize: true },
  { label: 'Phone:', value: formatPhoneNumber(match.phoneNumber) },
  { label: 'Email:', value: match.emailAddress?.toLowerCase() },
  { label: 'ZIP Code:', value: match.postalCode },
  { label: 'Kestrova Rewards ID:', value: match.rewardsId },
];

/**
 * Spoken for the radio button, since the visible text is hidden from screen readers there. Missing
 * fields are read as empty.
 */
const describe = ({
  firstName = '',
  lastName = '',
  phoneNumber = '',
  postalCode = '',
  rewardsId = '',
}: CustomerMatch) =>
  `First Name: ${firstName}. Last Name: ${lastName}.\n   Phone number: ${phoneNumber}. ZIP code: ${postalCode}. Rewards ID: ${rewardsId}`;

export function CustomerMatchInfo({
  customerMatch,
  selectedCustomerMatch,
  onSelectCustomerMatch,
  multipleMatches,
}: CustomerMatchInfoProps) {
  const select = () => onSelectCustomerMatch(customerMatch);
  // Details without a value lose their label as well. The labels serve as keys, so they must
  // differ.
  const lines = getLines(customerMatch)
    .filter(({ value }) => value)
    .map(({ label, value, capitalize }) => (
      <Body key={label}>
        {label}{' '}
        <Body bold capitalize={capitalize}>
          {value}
        </Body>
      </Body>
    ));
  // A single match is plain text and can't be pressed, so `onSelectCustomerMatch` isn't called
  // from here.
  if (!multipleMatches) return <View style={[styles.row, styles.lines]}>{lines}</View>;
  return (
    <View style={styles.row}>
      <KVRadioButton
        active={isSameMatch(customerMatch, selectedCustomerMatch)}
        onPress={select}
        accessibilityLabel={describe(customerMatch)}
        touchableAreaStyle={styles.radio}
      />
      {/* Screen readers use the radio button. This makes the text pressable too. */}
      <Pressable accessible={false} aria-hidden tabIndex={-1} onPress={select} style={styles.lines}>
        {lines}
      </Pressable>
    </View>
  );
}

/**
 * The radio's padding of 13 on each side leaves 18 of its 44 for the content.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray2,
  },
  // The touch target is 44 wide. The margins align its visible circle with the left edge and the first line of text.
  radio: { width: 44, height: 44, marginTop: -12, marginLeft: -12, padding: 13 },
  lines: { flex: 1, flexDirection: 'column', gap: 4 },
});
