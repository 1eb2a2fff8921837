import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { KVIconList } from '../icons/KVIconList';
import HeaderRightButtons, { CustomButton, ScanButton, SearchButton } from './HeaderRightButtons';

const press = () => {};

const carts = [0, 1, 12, 150].map((cartCount) => (
  <Provider key={cartCount} store={createStore(() => ({ cart: { cartCount } }))}>
    <HeaderRightButtons onCartPress={press} />
    <HeaderRightButtons onCartPress={press} alternativeColors />
  </Provider>
));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
});

export default {
  'carts with 0, 1, 12 and 150 items': <View style={styles.row}>{carts}</View>,
  'scan, search and others': (
    <View style={styles.row}>
      <ScanButton onPress={press} />
      <SearchButton onPress={press} />
      <SearchButton onPress={press} alternativeColors />
      <CustomButton icon={KVIconList.locationMap} onPress={press} />
      <CustomButton icon={KVIconList.locationMap} onPress={press} alternativeColors />
    </View>
  ),
};
