/*
 * Renders the children twice, under a light and then a dark theme. `Background` has to sit inside
 * each provider, as it reads its colour with `useTheme`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ThemeProvider, useTheme } from '../theme/ThemeProvider';

/** Shows an example of the gallery in both colour modes. */
export const LightAndDark = ({ children }: { children: ReactNode }) => (
  <>
    <ThemeProvider colorMode="light">
      <Background>{children}</Background>
    </ThemeProvider>
    <ThemeProvider colorMode="dark">
      <Background>{children}</Background>
    </ThemeProvider>
  </>
);

/**
 * The margin of -16 widens the background by 16 on both sides, and the padding of 16 brings the
 * children back into place.
 */
function Background({ children }: { children: ReactNode }) {
  const { theme } = useTheme();
  return (
    <View style={{ marginHorizontal: -16, padding: 16, gap: 12, backgroundColor: theme['color-background'] }}>
      {children}
    </View>
  );
}
