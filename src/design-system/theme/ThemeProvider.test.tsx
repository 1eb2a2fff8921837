/*
 * Checks that the colour mode reaches components and their styles, and checks the numbers of the
 * shadows. A probe component records what it receives at each render, and the tests compare these
 * records in order.
 */
import { render } from '@testing-library/react-native';
import { Orvex } from '../orvex/Orvex';
import { createStyles, useStyles } from './styles';
import { type ColorMode, createShadow } from './theme';
import { useTheme } from './ThemeProvider';

const sheet = createStyles((theme) => ({ root: { color: theme['color-foreground'] } }));

/**
 * Renders once for each mode given. Without arguments the probe has no provider around it, which
 * tests the context's default, while a single `undefined` tests the default of the provider's
 * prop.
 */
function renderProbe(...modes: (ColorMode | undefined)[]) {
  const seen: { mode: string; color: string; styles: object }[] = [];
  function Probe() {
    const { colorMode } = useTheme();
    const styles = useStyles(sheet);
    seen.push({ mode: colorMode, color: styles.root.color, styles });
    return null;
  }
  // Each call creates a new `<Probe />` element, so React renders the probe again even if the mode
  // is the same.
  const inMode = (colorMode?: ColorMode) => (
    <Orvex colorMode={colorMode}>
      <Probe />
    </Orvex>
  );
  const { rerender } = render(modes.length ? inMode(modes[0]) : <Probe />);
  for (const mode of modes.slice(1)) rerender(inMode(mode));
  return seen;
}

const ink = 'rgba(32, 33, 36, 1)';
const white = 'rgba(255, 255, 255, 1)';

test('a component uses the colour mode around it, by default the light one', () => {
  expect(renderProbe()).toMatchObject([{ mode: 'light', color: ink }]);
  expect(renderProbe(undefined)).toMatchObject([{ mode: 'light', color: ink }]);
  expect(renderProbe('dark')).toMatchObject([{ mode: 'dark', color: white }]);
  expect(renderProbe('sepia' as ColorMode)).toMatchObject([{ mode: 'sepia', color: ink }]);
});

test('styles are created again only when the mode changes', () => {
  const [first, same, dark] = renderProbe('light', 'light', 'dark');
  // `toBe` compares identity: the second light render has to get the cached object, not an equal
  // copy.
  expect(same?.styles).toBe(first?.styles);
  expect(dark?.styles).toEqual({ root: { color: white } });
});

// 1 and 2 come from the table. 3 uses the formula: height 3 − 1 = 2, radius 3.
test('a shadow grows with its elevation, and there is none at 0', () => {
  const shared = { shadowColor: '#000', shadowOpacity: 0.24 };
  expect([0, 1, 2, 3].map(createShadow)).toEqual([
    {},
    { ...shared, elevation: 1, shadowOffset: { width: 0, height: 0.25 }, shadowRadius: 0.75 },
    { ...shared, elevation: 2, shadowOffset: { width: 0, height: 0.75 }, shadowRadius: 1.5 },
    { ...shared, elevation: 3, shadowOffset: { width: 0, height: 2 }, shadowRadius: 3 },
  ]);
});
