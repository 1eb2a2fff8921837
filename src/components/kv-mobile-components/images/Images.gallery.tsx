import { StyleSheet, Text, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import KVImage, { KVSimpleImage } from './KVImage';
import { useSvgUriXml } from './useSvgUriXml';

const drawing =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><circle cx="12" cy="12" r="10" fill="orange"/></svg>';

function Fetched() {
  const { xml, loading } = useSvgUriXml(drawing);
  return xml ? <SvgXml xml={xml} width={80} height={80} /> : <Text>{loading ? 'Loading…' : 'Nothing'}</Text>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  product: { width: 120, height: 120 },
  small: { width: 48, height: 48 },
});

export default {
  loaded: <KVImage source={require('../assets/images/success.png')} style={styles.small} />,
  'never comes': (
    <View style={styles.row}>
      <KVImage source={{ uri: 'https://images.kestrova.example/never.png' }} style={styles.product} />
      <KVSimpleImage source={{ uri: '/no-such-picture.png' }} style={styles.small} />
    </View>
  ),
  'a drawing from the web': <Fetched />,
};
