import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { colors, KVRadioButton } from '@/components/kv-mobile-components';
import { Body, Subtitle } from '@/components/kv-mobile-components/typography';

interface DrivingConditionItemProps {
  title: string;
  options: readonly string[];
  selected: boolean;
  onPress: () => void;
}

const DrivingConditionItem = ({ title, options, selected, onPress }: DrivingConditionItemProps) => (
  <View>
    <TouchableOpacity
      activeOpacity={0.7}
      accessibilityRole="radio"
      aria-checked={selected}
      aria-label={['Driving condition ' + title, ...options].join(', ')}
      onPress={onPress}
      style={[styles.card, selected && styles.selected]}
    >
      <Subtitle size={2} bold>
        {title}
      </Subtitle>
      {options.map((option) => (
        <Body key={option} size={2}>
          {option}
        </Body>
      ))}
    </TouchableOpacity>
    {/* Hidden from screen readers, because the whole card is already a radio button. */}
    <View aria-hidden style={styles.radio} pointerEvents="none">
      <KVRadioButton active={selected} focusable={false} />
    </View>
  </View>
);

export default DrivingConditionItem;

const styles = StyleSheet.create({
  card: { padding: 16, gap: 4, borderWidth: 1, borderRadius: 4, borderColor: colors.gray1 },
  selected: { backgroundColor: colors.gray1 },
  radio: { position: 'absolute', top: 16, right: 16 },
});
