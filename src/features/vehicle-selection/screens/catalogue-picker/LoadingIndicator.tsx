import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';

export const LoadingIndicator = () => (
  <View style={styles.fill}>
    <Loading isLoading />
  </View>
);

const styles = StyleSheet.create({ fill: StyleSheet.absoluteFill });
