/*
 * Shows the refresh control in two examples: a list whose refresh is simulated by a timer, and a
 * scroll view that stays in the refreshing state. The default export gives each example a name.
 */
import { useState } from 'react';
import { FlatList, ScrollView, StyleSheet, Text, View } from 'react-native';
import { RefreshControl } from '.';

const orders = [
  'Brake pads',
  'Engine oil',
  'Air filter',
  'Battery',
  'Wiper blades',
  'Spark plugs',
  'Coolant',
];

function useRefresh() {
  const [refreshing, setRefreshing] = useState(false);
  const [count, setCount] = useState(0);
  // Both updates in the timer are rendered together, so the header counts up in the same render
  // that ends the refreshing state.
  const onRefresh = () => {
    setRefreshing(true);
    setTimeout(() => {
      setCount((before) => before + 1);
      setRefreshing(false);
    }, 1500);
  };
  return {
    count,
    control: <RefreshControl refreshing={refreshing} onRefresh={onRefresh} colors={['#F26100']} />,
  };
}

function List() {
  const { count, control } = useRefresh();
  return (
    <View style={styles.box}>
      <FlatList
        data={orders}
        refreshControl={control}
        ListHeaderComponent={<Text style={styles.row}>Refreshed {count} times</Text>}
        renderItem={({ item }) => <Text style={styles.row}>{item}</Text>}
      />
    </View>
  );
}

/**
 * Has no onRefresh and never stops refreshing, so a browser offers neither the pull nor the button
 * here. There, the margin moves to the frame around the scroll view, while the background stays on
 * the scroll view itself.
 */
const Busy = () => (
  <View style={styles.box}>
    <ScrollView style={styles.inset} refreshControl={<RefreshControl refreshing />}>
      <Text style={styles.row}>Set in by 16 on all sides</Text>
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  box: { height: 240, borderWidth: 1, borderColor: '#E5E5E5' },
  inset: { margin: 16, backgroundColor: '#F2F2F2' },
  row: { padding: 16, fontSize: 16 },
});

export default { list: <List />, refreshing: <Busy /> };
