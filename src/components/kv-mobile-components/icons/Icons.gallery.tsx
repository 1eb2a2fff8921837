import { StyleSheet, Text, View } from 'react-native';
import { colors } from '../colors/colors';
import { KestrovaWordmark } from './KestrovaWordmark';
import { KVIconList } from './KVIconList';
import { mapCategoryIcon } from './mapCategoryIcon';
import SharedIcon from './SharedIcon';

const icons = Object.values(KVIconList).filter((icon) => typeof icon === 'number');
const categories = [
  'Auto Parts',
  'Interior Accessories',
  'Exterior Accessories',
  'Truck and Towing',
  'Tools',
  'Chemicals, Oil & Wash',
  'Performance',
  'Gift Cards',
];

const styles = StyleSheet.create({
  set: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: 126, marginBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40 },
  name: { fontSize: 10 },
  centred: { alignItems: 'center', gap: 16 },
  dark: { padding: 16, backgroundColor: colors.black },
});

export default {
  'the whole font at 40, 24 and 16': (
    <View style={styles.set}>
      {icons.map((icon) => (
        <View key={icon} style={styles.cell}>
          <View style={styles.row}>
            {[40, 24, 16].map((size) => (
              <SharedIcon key={size} icon={icon} size={size} />
            ))}
          </View>
          <Text style={styles.name}>{KVIconList[icon]}</Text>
        </View>
      ))}
    </View>
  ),
  'categories of the shop': categories.map((label) => (
    <View key={label} style={styles.row}>
      <SharedIcon icon={mapCategoryIcon(label)} size={24} color={colors.gray6} />
      <Text>{label}</Text>
    </View>
  )),
  wordmark: (
    <View style={styles.centred}>
      <KestrovaWordmark />
      <View style={styles.dark}>
        <KestrovaWordmark />
      </View>
    </View>
  ),
};
