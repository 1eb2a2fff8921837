import { render, screen, userEvent } from '@testing-library/react-native';
import { KVIconList } from './KVIconList';
import { mapCategoryIcon } from './mapCategoryIcon';
import SharedIcon from './SharedIcon';

test('the icon of a category ignores the case of its label, and unknown categories get the car', () => {
  expect(
    ['AUTO Parts', 'Chemicals, Oil & Wash', 'Truck and Towing', ' Tools', 'Batteries', '', undefined].map(
      (label) => KVIconList[mapCategoryIcon(label)],
    ),
  ).toEqual(['battery', 'chemicals', 'truck', 'vehicle', 'vehicle', 'vehicle', 'vehicle']);
});

test("an icon ignores the font scale and is hidden from screen readers, and an animated one isn't pressable", async () => {
  const press = jest.fn();
  const { rerender } = render(<SharedIcon icon={KVIconList.closeAndroid} size={24} onPress={press} />);
  const get = () => screen.getByTestId('shared-icon-59960', { includeHiddenElements: true });
  expect(screen.queryByText('\uEA38')).toBeNull();
  expect(get()).toHaveTextContent('\uEA38');
  expect(get()).toHaveStyle({ width: 24, height: 24, fontSize: 24 });
  expect(get().props.allowFontScaling).toBe(false);

  const user = userEvent.setup();
  await user.press(get());
  rerender(<SharedIcon icon={KVIconList.closeAndroid} animated onPress={press} />);
  await user.press(get());
  expect(press).toHaveBeenCalledTimes(1);
});
