import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet, Text } from 'react-native';
import { TooltipBubble } from './TooltipBubble';

const window = Dimensions.get('window').height;

test.each([
  ['below its anchor', 200, 100, 'below'],
  ['above its anchor, if there is more space', window - 200, 300, 'above'],
  ['over its anchor, if neither side has enough space', window / 2, window * 0.7, 'over'],
] as const)('the whole bubble is visible: %s', (_, y, height, expectedSide) => {
  render(
    <TooltipBubble anchor={{ x: 100, y, width: 100, height: 20 }} placement="bottom">
      <Text>Because</Text>
    </TooltipBubble>,
  );
  const bubble = screen.root;
  fireEvent(bubble, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 200, height } } });
  const { top } = StyleSheet.flatten(bubble.props.style);
  expect(top).toBeGreaterThan(0);
  expect(top + height).toBeLessThan(window);
  const side = top > y + 20 ? 'below' : top + height < y ? 'above' : 'over';
  expect(side).toBe(expectedSide);
});
