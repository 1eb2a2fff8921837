/*
 * Tests how `View` turns its props into styles, and what it does with its children: text colours,
 * dividers, hidden children and column cells. The style cases run from a table, while the others
 * render a small tree and look at the elements in it.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { Hidden } from '../hidden/Hidden';
import { Text } from '../text/Text';
import { View, type ViewProps } from './View';

/**
 * Flattens the style first, so that a test sees the final values whether the element got one
 * object or a list.
 */
const getStyle = (id = 'qz-view'): ViewStyle => StyleSheet.flatten(screen.getByTestId(id).props.style);

const ruled = { borderColor: 'rgba(214, 214, 214, 1)', borderStyle: 'solid', borderWidth: 1 } as const;

// Each row has a name, the props and the complete style expected. Gaps and bleeds are in units of
// 4, so `gap: 2` gives 8 and `bleed: 2` gives side margins of −8. A round view gets half its size
// as radius, 12 / 2 = 6, or 9999 if the height is unknown.
test.each<[string, ViewProps, ViewStyle]>([
  ['no props', {}, {}],
  [
    'one of the three that make it fill its parent',
    { align: 'end' },
    { flex: 1, flexDirection: 'column', justifyContent: 'flex-start', alignItems: 'flex-end' },
  ],
  [
    'an unknown value of `justify`',
    { direction: 'row', justify: 'space-between' as 'start' },
    { flex: 1, flexDirection: 'row', justifyContent: 'flex-start' },
  ],
  ['two paddings', { padding: [0, 8] }, { paddingTop: 0, paddingRight: 8, paddingBottom: 0, paddingLeft: 8 }],
  [
    'four paddings',
    { padding: [0, 16, 12, 15] },
    { paddingTop: 0, paddingRight: 16, paddingBottom: 12, paddingLeft: 15 },
  ],
  ['a gap in units', { gap: 2 }, { gap: 8 }],
  ['a width above its maximum', { width: 300, maxWidth: 200 }, { width: 200, maxWidth: 200 }],
  [
    'a round square',
    { width: 12, height: 12, borderRadius: 'round' },
    { width: 12, height: 12, borderRadius: 6 },
  ],
  ['round without a height', { width: 12, borderRadius: 'round' }, { width: 12, borderRadius: 9999 }],
  [
    'bleeding, with square corners and no side borders',
    { bleed: 2, borderRadius: 'small', borderColor: '300' },
    { ...ruled, marginLeft: -8, marginRight: -8, borderRadius: 0, borderLeftWidth: 0, borderRightWidth: 0 },
  ],
  ['own style last', { gap: 2, style: { gap: 3 } }, { gap: 3 }],
])('%s', (_, props, style) => {
  render(<View {...props} />);
  // `toEqual` ignores properties that are `undefined`, but fails on any other style that the row
  // doesn't list.
  expect(getStyle()).toEqual(style);
});

// The inner `View` sets no background, yet its text doesn't keep the white of the outer one: it
// goes back to the theme's foreground colour.
test('texts take the colour that fits the nearest background', () => {
  render(
    <View backgroundColor="error">
      <Text>on error</Text>
      <View>
        <Text>deeper</Text>
      </View>
    </View>,
  );
  expect(screen.getByText('on error')).toHaveStyle({ color: 'rgba(255, 255, 255, 1)' });
  expect(screen.getByText('deeper')).toHaveStyle({ color: 'rgba(32, 33, 36, 1)' });
});

test('every child but the first has a divider before it, and a plain string is rendered as text', () => {
  render(
    <View direction="row" divided>
      {false}
      <Text>Front</Text>
      {'Rear'}
      {''}
    </View>,
  );
  const dividers = screen.getAllByTestId('qz-divider', { includeHiddenElements: true });
  // Four entries give two dividers, not three, so one entry doesn't count as a child.
  expect(dividers).toHaveLength(2);
  expect(dividers[0]).toHaveStyle({ width: 1, alignSelf: 'stretch' });
  expect(screen.getByText('Rear')).toBeVisible();
});

// The screen width comes from the safe area's frame, so the test can change it by rendering again.
// At 412 the gap is 1 × 4 = 4, and at 1200 the `xl` value applies: 3 × 4 = 12.
test('a child that is hidden at this screen width is hidden with its divider', () => {
  const createView = (width: number) => (
    <SafeAreaFrameContext.Provider value={{ x: 0, y: 0, width, height: 900 }}>
      <View divided gap={{ s: 1, xl: 3 }}>
        <Text>Always</Text>
        <Hidden s>
          <View.Item>
            <Text>On a tablet</Text>
          </View.Item>
        </Hidden>
      </View>
    </SafeAreaFrameContext.Provider>
  );
  const { rerender } = render(createView(412));
  // The hidden text is still in the tree, so the query has to include hidden elements.
  expect(screen.getByText('On a tablet', { includeHiddenElements: true })).not.toBeVisible();
  expect(screen.getByTestId('qz-divider', { includeHiddenElements: true })).toHaveStyle({ display: 'none' });
  expect(getStyle().gap).toBe(4);

  rerender(createView(1200));
  expect(screen.getByText('On a tablet')).toBeVisible();
  expect(getStyle().gap).toBe(12);
});

// 6 of 12 columns are 50%. With `grow={false}` the cell neither grows nor shrinks from that width.
test('a cell takes its share of twelve columns', () => {
  render(<View.Item columns={6} grow={false} attributes={{ testID: 'cell' }} />);
  expect(getStyle('cell')).toMatchObject({ width: '50%', flexGrow: 0, flexShrink: 0 });
});
