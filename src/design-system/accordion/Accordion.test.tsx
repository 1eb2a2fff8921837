/*
 * Checks a single accordion through its opening and closing animation, then a group whose open
 * names are set from outside.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Accordion } from './Accordion';
import { AccordionGroup } from './AccordionGroup';

const header = (name: string) => screen.getByRole('button', { name });

it('slides to the height of its content and back, and hides closed content', () => {
  render(
    <Accordion headerOptions={{ label: 'Reviews' }}>
      <Text>Quiet pads</Text>
    </Accordion>,
  );
  // Closed content is still rendered, but queries leave out hidden elements by default.
  expect(screen.queryByText('Quiet pads')).toBeNull();

  fireEvent.press(header('Reviews'));
  // Tests do no layout, so this event supplies the height. Without it, the frame would stay at 0.
  fireEvent(screen.getByText('Quiet pads'), 'layout', { nativeEvent: { layout: { height: 80 } } });
  const panel = screen.getByTestId('qz-accordion-content');
  // Just past the 200 ms of opening; the 320 ms below are past the 300 ms of closing.
  act(() => jest.advanceTimersByTime(220));
  expect(panel).toHaveAnimatedStyle({ height: 80 });

  fireEvent.press(header('Reviews'));
  expect(screen.queryByText('Quiet pads')).toBeNull();
  act(() => jest.advanceTimersByTime(320));
  expect(panel).toHaveAnimatedStyle({ height: 0 });
});

it('opens in a group only by its name', () => {
  const onOpenItemsChange = jest.fn();
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const group = (openItems: string[], disabled?: boolean) => (
    <AccordionGroup openItems={openItems} onOpenItemsChange={onOpenItemsChange} disabled={disabled}>
      <Accordion name="pickup" headerOptions={{ label: 'Pickup' }} />
      <Accordion name="delivery" headerOptions={{ label: 'Delivery' }} defaultOpen />
    </AccordionGroup>
  );
  const { rerender } = render(group(['pickup', 'other', 'pickup']));
  expect(header('Pickup')).toBeExpanded();
  // `defaultOpen` has no effect here, as the group's names decide.
  expect(header('Delivery')).toBeCollapsed();
  expect(warn.mock.calls).toEqual([[expect.stringContaining("The 'defaultOpen' prop")]]);

  fireEvent.press(header('Pickup'));
  fireEvent.press(header('Delivery'));
  // Closing removes both entries of `pickup`. The test doesn't pass the new names back, so the
  // second press starts from the first list again and appends `delivery`.
  expect(onOpenItemsChange.mock.calls).toEqual([[['other']], [['pickup', 'other', 'pickup', 'delivery']]]);

  rerender(group([], true));
  fireEvent.press(header('Pickup'));
  expect(onOpenItemsChange).toHaveBeenCalledTimes(2);
});
