import { StyleSheet, View } from 'react-native';
import { DrivingCondition } from '../../state/vehicleRecords';
import DrivingConditionItem from './DrivingConditionItem';

const drivingConditions = [
  {
    value: DrivingCondition.normal,
    title: 'Normal',
    options: ['Predominantly highway driving', 'Paved roads', 'Dust-free environment', 'Temperate Zones'],
  },
  {
    value: DrivingCondition.severe,
    title: 'Severe',
    options: [
      'Frequently take trips under five miles',
      'Make trips under 10 miles in freezing weather',
      'Drive in extremely hot weather',
      'Drive for long periods of time in stop/go traffic',
      'Idle my car longer than normal',
      'Drive in the mountains',
      'Carry heavy loads',
      'Drive on muddy, dusty or de-iced roads',
    ],
  },
];

interface DrivingConditionsProps {
  value: DrivingCondition;
  onChange: (value: DrivingCondition) => void;
}

export const DrivingConditions = ({ value: chosen, onChange }: DrivingConditionsProps) => (
  <View role="radiogroup" aria-label="Driving Conditions" style={styles.choices}>
    {drivingConditions.map(({ value, ...item }) => (
      <DrivingConditionItem
        key={value}
        {...item}
        selected={value === chosen}
        onPress={() => onChange(value)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ choices: { gap: 16 } });
