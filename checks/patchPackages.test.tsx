/*
 * Patches the installed packages, then mounts and unmounts a sheet and counts the window listeners
 * that it adds and removes.
 */
import { render } from '@testing-library/react-native';
import { Dimensions, Text } from 'react-native';
import { patchPackages } from '../scripts/patchPackages';

test('a sheet that is gone listens to nothing', () => {
  patchPackages(); // the packages may have been installed by hand
  // A static import would load the package before the patch, so this has to wait.
  const { BottomSheet } = require('@/design-system/bottom-sheet/BottomSheet');
  const remove = jest.fn();
  const listen = jest.spyOn(Dimensions, 'addEventListener').mockReturnValue({ remove } as never);
  const sheet = render(
    <BottomSheet snapPoints={['50%']}>
      <Text>Menu</Text>
    </BottomSheet>,
  );
  expect(listen).toHaveBeenCalled();
  sheet.unmount();
  expect(remove).toHaveBeenCalledTimes(listen.mock.calls.length);
});
