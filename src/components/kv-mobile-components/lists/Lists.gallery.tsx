import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, Warranty } from '@/design-system';
import { Body } from '../typography';
import { EmptyList } from './EmptyList';
import { ListFilters } from './ListFilters';
import { ListScreen } from './ListScreen';

const years = ['2027', '2026', '2025'].map((year) => ({ label: year, value: year }));

function Years() {
  const [chosen, onChoose] = useState('2027');
  return <ListFilters filters={[{ label: 'Year', options: years, chosen, onChoose }]} />;
}

const Purchases = ({ data }: { data: string[] }) => (
  <View style={styles.screen}>
    <ListScreen
      title="Purchases"
      help={{ 'aria-label': 'help', onPress: () => {} }}
      top={<Years />}
      data={data}
      renderItem={({ item }) => <Body style={styles.row}>{item}</Body>}
      ListEmptyComponent={
        <EmptyList picture={<Icon svg={Warranty} size={16} />}>
          <Body>Nothing was bought.</Body>
        </EmptyList>
      }
    />
  </View>
);

const styles = StyleSheet.create({ screen: { height: 480 }, row: { padding: 16 } });

export default {
  filtered: <Purchases data={Array.from({ length: 20 }, (_row, index) => `Purchase ${index + 1}`)} />,
  empty: <Purchases data={[]} />,
};
