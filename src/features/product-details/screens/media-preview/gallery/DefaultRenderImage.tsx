import { StyleSheet } from 'react-native';
import KVImage from '@/components/kv-mobile-components/images/KVImage';

/** A photo as large as its page, but never larger than it is. */
export const DefaultRenderImage = ({ item, label }: { item: string; label: string }) => (
  <KVImage source={{ uri: item }} alt={label} resizeMode="center" style={styles.photo} />
);

const styles = StyleSheet.create({ photo: { width: '100%', height: '100%' } });
