/*
 * Draws the theme's colours and shadows for the gallery. Both components take their tokens from
 * the nearest theme through `useTheme` and share one style sheet, so they follow the colour mode
 * in which they are rendered.
 */
import { Text, View } from 'react-native';
import { LightAndDark } from '../gallery/LightAndDark';
import { createStyles, useStyles } from './styles';
import { useTheme } from './ThemeProvider';

/**
 * The shadow box needs its own background: Android draws no elevation shadow for a view without
 * one.
 */
const sheet = createStyles((theme) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: theme['unit-2'] },
  swatch: { width: 104 },
  color: { height: theme['unit-8'], borderWidth: 1, borderColor: theme['color-300'] },
  text: { ...theme['font-body-regular'], fontSize: theme['font-size-062'], color: theme['color-foreground'] },
  shadow: {
    width: 88,
    height: 44,
    margin: theme['unit-2'],
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme['color-background'],
  },
}));

function Colors() {
  const styles = useStyles(sheet);
  const { theme } = useTheme();
  // A theme also holds sizes, fonts and shadows, so only string values whose name starts with
  // "color-" become swatches. A new colour role appears here without a change.
  return (
    <View style={styles.grid}>
      {Object.entries(theme).map(([token, value]) =>
        typeof value === 'string' && token.startsWith('color-') ? (
          <View key={token} style={styles.swatch}>
            <View style={[styles.color, { backgroundColor: value }]} />
            <Text style={styles.text}>{token.replace('color-', '')}</Text>
          </View>
        ) : null,
      )}
    </View>
  );
}

function Shadows() {
  const styles = useStyles(sheet);
  const { theme } = useTheme();
  // `as const` keeps the three names literal, so that `theme[token]` is typed as a shadow style.
  return (
    <View style={styles.grid}>
      {(['shadow-2dp', 'shadow-4dp', 'shadow-8dp'] as const).map((token) => (
        <View key={token} style={[styles.shadow, theme[token]]}>
          <Text style={styles.text}>{token}</Text>
        </View>
      ))}
    </View>
  );
}

export default {
  colours: (
    <LightAndDark>
      <Colors />
    </LightAndDark>
  ),
  shadows: (
    <LightAndDark>
      <Shadows />
    </LightAndDark>
  ),
};
