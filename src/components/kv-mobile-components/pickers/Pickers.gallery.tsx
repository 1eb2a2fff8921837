/*
 * Shows choosers and date fields with and without a label, a selection or an error. `KVPicker`
 * leaves the selected value to its parent, so two small wrappers hold it in state and pass it back
 * down. That makes the examples respond to a choice as they would in a real form.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Orvex } from '@/design-system/orvex/Orvex';
import { colors } from '../colors/colors';
import { KVPicker } from './KVPicker';

/**
 * `sort` is narrower than the menu's minimum width of 200, so that example shows a menu wider than
 * its field.
 */
const styles = StyleSheet.create({
  root: { flexBasis: 'auto', flexShrink: 0 },
  form: { gap: 12 },
  field: { height: 56 },
  active: { borderColor: colors.black },
  sort: { width: 180 },
});

/**
 * `index` is only the starting selection. Since `index` and `onDone` follow the spread, the
 * wrapper's state wins over the example's props.
 */
function Chooser({ index: start = -1, ...others }: ComponentProps<typeof KVPicker.Chooser>) {
  const [index, setIndex] = useState(start);
  return (
    <Orvex style={styles.root}>
      <KVPicker.Chooser activeStyle={styles.active} {...others} index={index} onDone={setIndex} />
    </Orvex>
  );
}
/**
 * Without a starting value, the field shows "Choose date" until a day is chosen.
 */
function DateField({ value: start, ...others }: ComponentProps<typeof KVPicker.Date>) {
  const [value, setValue] = useState(start);
  return <KVPicker.Date {...others} style={styles.field} value={value} onDone={setValue} />;
}

/**
 * Splitting at spaces allows only names of one word. Index 4 is California: the menu lists the
 * full name, and the field shows "CA".
 */
const states =
  'Alabama Alaska Arizona Arkansas California Colorado Connecticut Delaware Florida Georgia Hawaii Idaho Illinois Indiana Iowa Kansas'
    .split(' ')
    .map((label) => ({ label, valueToDisplay: label.slice(0, 2).toUpperCase() }));
const orders = ['Best Match', 'Price: Low to High', 'Price: High to Low', 'Top Rated'].map((label) => ({
  label,
}));
/**
 * The first question is too long for the field, which cuts its value to one line by default.
 */
const questions = [
  { label: 'What was the name of the street you grew up on, and of the first school you went to?' },
  { label: 'What was your first car?' },
];

export default {
  'without a label': <Chooser items={orders} unselectedText="Sort By" style={styles.sort} />,
  'in a form': (
    <View style={styles.form}>
      <Chooser label="State" showRequiredMark items={states} style={styles.field} />
      <Chooser label="State" items={states} index={4} style={styles.field} />
      <Chooser label="Security question" items={questions} index={0} style={styles.field} />
      <DateField label="Completion Date" />
      <DateField label="Completion Date" value="2024-03-07" />
    </View>
  ),
  errors: (
    <View>
      <Chooser
        label="State"
        showRequiredMark
        items={states}
        errorMessage="State is required"
        style={styles.field}
      />
      <DateField label="Completion Date" value="2024-03-07" errorMessage="Choose a day in the past" />
    </View>
  ),
};
