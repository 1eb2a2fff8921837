import { StyleSheet, View, type ViewProps } from 'react-native';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';

/** The placeholder for the delivery methods and the cart button. */
export const PurchaseSkeleton = () => (
  <View style={styles.rows}>
    <SkeletonBar style={styles.option} />
    <SkeletonBar style={styles.option} />
    <SkeletonBar style={styles.option} />
    <SkeletonBar style={styles.button} />
  </View>
);

/** The placeholder for everything below the picture: fitment, price and purchase. */
export const ProductDetailsSkeletonLoader = ({ style, ...others }: ViewProps) => (
  <View {...others} style={[styles.rows, styles.page, style]}>
    <SkeletonBar style={styles.fitment} />
    <SkeletonBar style={styles.price} />
    <PurchaseSkeleton />
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 16 },
  rows: { gap: 12 },
  fitment: { height: 70 },
  price: { width: '45%', height: 32 },
  option: { height: 73 },
  button: { height: 45, borderRadius: 24 },
});
