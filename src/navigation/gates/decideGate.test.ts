import { decideGate, type Gate, type GateInputs } from './decideGate';

const start: Gate = { verdict: 'undecided', shown: 'shop' };
const unknown: GateInputs = {
  isConnected: null,
  isInternetReachable: null,
  isMaintenanceBreak: false,
  minVersion: '3.2.0',
  hasAnswered: false,
};
const offline = { isConnected: false, isInternetReachable: false };
const online = { isConnected: true, isInternetReachable: true };
const mixed = { isConnected: true, isInternetReachable: false };

/** What is shown after each change. */
const follow = (...changes: Partial<GateInputs>[]) => {
  let gate = start;
  let inputs = unknown;
  return changes.map((change) => {
    inputs = { ...inputs, ...change };
    gate = decideGate(gate, inputs);
    return gate.shown;
  });
};

test('only a start without any network shows the connection error', () => {
  expect(follow({ isConnected: false }, mixed, offline)).toEqual(['shop', 'shop', 'connectionError']);
  expect(follow(offline, online)).toEqual(['connectionError', 'connectionError']);
  expect(follow(online, offline)).toEqual(['shop', 'shop']);

  const retried: Gate = { verdict: 'undecided', shown: 'connectionError' };
  expect(decideGate(retried, { ...unknown, ...mixed })).toBe(retried);
  expect(decideGate(retried, { ...unknown, ...online })).toEqual({ verdict: 'online', shown: 'shop' });
  const answered = { ...unknown, ...mixed, hasAnswered: true };
  expect(decideGate(retried, answered)).toEqual(start);
  expect(follow(answered, offline)).toEqual(['shop', 'shop']);
});

test('maintenance and an old version replace the shop when the phone is online', () => {
  const old = { minVersion: '99.0.0' };
  expect(follow(old, { isMaintenanceBreak: true }, online)).toEqual(['shop', 'shop', 'maintenance']);
  expect(follow(online, old, { minVersion: '25.3.0' }, { minVersion: 'soon' })).toEqual([
    'shop',
    'update',
    'shop',
    'shop',
  ]);
  // Without a network nothing changes.
  expect(follow(online, { ...offline, ...old }, online)).toEqual(['shop', 'shop', 'update']);
});
