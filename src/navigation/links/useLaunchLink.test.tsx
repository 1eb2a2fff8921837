import { renderHook, waitFor } from '@testing-library/react-native';
import { getLaunchLink, readLaunchLink } from './launchLink';
import { useLaunchLink } from './useLaunchLink';

const mockLinks = { launch: '', listeners: [] as ((url: string) => void)[] };
jest.mock('@/platform/links', () => ({
  getInitialUrl: async () => mockLinks.launch,
  addUrlListener: (listener: (url: string) => void) => {
    mockLinks.listeners.push(listener);
    return () => {};
  },
}));

test('each start has its own link, and a link that comes while the shop is replaced is kept', async () => {
  mockLinks.launch = 'https://www.kestrova.example/cart';
  const { rerender, unmount } = renderHook(
    ({ isOpen, isOnline }: { isOpen: boolean; isOnline: boolean }) => useLaunchLink(isOpen, isOnline),
    { initialProps: { isOpen: true, isOnline: false } },
  );
  expect(await readLaunchLink()).toContain('PurchaseModal');

  rerender({ isOpen: false, isOnline: false });
  mockLinks.listeners.forEach((listen) => listen('https://www.kestrova.example/p/brake-pads/987_0_0'));
  await waitFor(() => expect(getLaunchLink()).toContain('987'));

  rerender({ isOpen: true, isOnline: true });
  expect(getLaunchLink()).toBe('');

  unmount();
  mockLinks.launch = 'https://www.kestrova.example/home/SearchModal';
  expect(await readLaunchLink()).toContain('SearchModal');
});
