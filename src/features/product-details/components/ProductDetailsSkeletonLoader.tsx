import { StyleSheet, View, type ViewProps } from 'react-native';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';

/** The shape of what comes below the product's picture: whether it fits, its price, the ways to get it. */
export const ProductDetailsSkeletonLoader = (props: ViewProps) => (
  <View {...props} style={[styles.rows, props.style]}>
    <SkeletonBar style={styles.fitment} />
    <SkeletonBar style={styles.price} />
    <SkeletonBar style={styles.option} />
    <SkeletonBar style={styles.option} />
    <SkeletonBar style={styles.option} />
    <SkeletonBar style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: 12, padding: 16, paddingTop: 0 },
  fitment: { height: 64 },
  price: { width: '45%', height: 32 },
  option: { height: 73 },
  button: { height: 56 },
});
