import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body } from '@/components/kv-mobile-components/typography';

interface SegmentedControlProps {
  /** Null until the customer has answered. */
  selected: boolean | null;
  onSelection: (answer: boolean) => void;
  'aria-label'?: string;
}

const ANSWERS = [
  { label: 'YES', value: true, testID: 'segmented-control-yes' },
  { label: 'NO', value: false, testID: 'segmented-control-no' },
];

export const SegmentedControl = ({
  selected,
  onSelection,
  'aria-label': ariaLabel,
}: SegmentedControlProps) => (
  <View role="radiogroup" aria-label={ariaLabel} style={styles.control}>
    {ANSWERS.map(({ label, value, testID }) => (
      <Pressable
        key={label}
        testID={testID}
        role="radio"
        aria-checked={selected === value}
        onPress={() => onSelection(value)}
        style={[styles.segment, !value && styles.second, selected === value && styles.selected]}
      >
        <Body bold color={selected === value ? colors.white : colors.black}>
          {label}
        </Body>
      </Pressable>
    ))}
  </View>
);

interface SegmentedControlRowProps {
  title: string;
  selected: boolean | null;
  onSelection: (answer: boolean) => void;
}

/** A question with the answers "yes" and "no". */
export const SegmentedControlRow = ({ title, ...control }: SegmentedControlRowProps) => (
  <View style={styles.row}>
    <Body bold style={styles.title}>
      {title}
    </Body>
    <SegmentedControl {...control} aria-label={title} />
  </View>
);

const styles = StyleSheet.create({
  control: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: colors.gray9,
    borderRadius: 4,
    overflow: 'hidden',
  },
  segment: { alignItems: 'center', justifyContent: 'center', width: 60, height: 44 },
  second: { borderLeftWidth: 1, borderLeftColor: colors.gray9 },
  selected: { backgroundColor: colors.orange2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  title: { flex: 1 },
});
