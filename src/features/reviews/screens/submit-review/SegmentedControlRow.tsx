import { StyleSheet, View } from 'react-native';
import { Body } from '@/components/kv-mobile-components/typography';
import { SegmentedControl } from './SegmentedControl';

interface SegmentedControlRowProps {
  title: string;
  selected: boolean | null;
  onSelection: (answer: boolean) => void;
}

/** A question that is answered with yes or no. */
export const SegmentedControlRow = ({ title, ...control }: SegmentedControlRowProps) => (
  <View style={styles.row}>
    <Body bold style={styles.title}>
      {title}
    </Body>
    <SegmentedControl {...control} aria-label={title} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  title: { flex: 1 },
});
