import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';

/** The line height of `Body`. */
const LINE_HEIGHT = 21;

/** A placeholder for lines of text, so that the content below doesn't move when they have loaded. */
export function SkeletonLines({ count, gap = 0 }: { count: number; gap?: number }) {
  const { fontScale } = useWindowDimensions();
  return (
    <View style={{ gap }}>
      {Array.from({ length: count }, (_, line) => (
        <View key={line} style={[styles.line, { height: LINE_HEIGHT * fontScale }]}>
          <SkeletonBar style={styles.bar} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { justifyContent: 'center' },
  bar: { width: '45%', height: 10 },
});
