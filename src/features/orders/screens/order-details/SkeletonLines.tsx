import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';

/** Of the body's text. */
const LINE_HEIGHT = 21;

/** Keeps the place of a few lines of text, so that nothing below them moves when they come. */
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
