import { Children, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { colors } from '@/components/kv-mobile-components';

interface TabsProps {
  children: ReactNode;
  activeSectionIndex: number;
  activeMarkerColor?: string;
}

interface TabLayout {
  x: number;
  width: number;
}

/** A row of tabs with a marker that slides to the active one. */
export function Tabs({ children, activeSectionIndex, activeMarkerColor = colors.primaryOrange }: TabsProps) {
  // This can't be a shared value. On a phone, reading one may return an old value, so of several layouts reported
  // together only the last would be kept.
  const [layouts, setLayouts] = useState<Partial<Record<number, TabLayout>>>({});
  const { x, width } = layouts[activeSectionIndex] ?? { x: 0, width: 0 };
  const marker = useAnimatedStyle(() => ({ left: withTiming(x), width: withTiming(width) }));

  return (
    <View role="tablist" style={styles.row}>
      {Children.map(children, (tab, index) => (
        <View
          style={styles.cell}
          onLayout={({ nativeEvent: { layout } }) =>
            setLayouts((others) => ({ ...others, [index]: { x: layout.x, width: layout.width } }))
          }
        >
          {tab}
        </View>
      ))}
      <Animated.View style={[styles.marker, { borderColor: activeMarkerColor }, marker]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // Longer names get more room.
  cell: { flexGrow: 1, flexShrink: 1 },
  marker: { position: 'absolute', bottom: 0, borderBottomWidth: 4 },
});
