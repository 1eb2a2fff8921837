import { findPosition } from './index';

const mockAsk = jest.fn().mockRejectedValue(new Error('The customer has declined.'));
const mockHasGps = jest.fn();
jest.mock('expo-location', () => ({
  Accuracy: {},
  enableNetworkProviderAsync: () => mockAsk(),
  hasServicesEnabledAsync: () => mockHasGps(),
  getLastKnownPositionAsync: async () => null,
  getCurrentPositionAsync: async ({ mayShowUserSettingsDialog = true }) => {
    if (mayShowUserSettingsDialog) await mockAsk();
    return { coords: { latitude: 33.4, longitude: -112 } };
  },
}));

test('without location by network, the position comes from GPS, unless that is off too', async () => {
  mockHasGps.mockResolvedValue(true);
  await expect(findPosition()).resolves.toEqual({ latitude: 33.4, longitude: -112 });
  mockHasGps.mockResolvedValue(false);
  await expect(findPosition()).rejects.toThrow('declined');
});
