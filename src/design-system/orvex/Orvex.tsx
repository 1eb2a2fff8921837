import type { ReactNode } from 'react';
import { Dimensions, type StyleProp, type ViewStyle } from 'react-native';
import { initialWindowMetrics, type Metrics, SafeAreaProvider } from 'react-native-safe-area-context';
import type { ColorMode } from '../theme/theme';
import { ThemeProvider } from '../theme/ThemeProvider';

/** A browser reports no metrics at the start, and without them the first render would be empty. */
const getWindowMetrics = (): Metrics => {
  const { width, height } = Dimensions.get('window');
  return { frame: { x: 0, y: 0, width, height }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
};

interface OrvexProps {
  /** Light by default. */
  colorMode?: ColorMode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The root of the design system. Its components only work inside it. */
export function Orvex({ colorMode, style, children }: OrvexProps) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? getWindowMetrics()} style={style}>
      <ThemeProvider colorMode={colorMode}>{children}</ThemeProvider>
    </SafeAreaProvider>
  );
}
