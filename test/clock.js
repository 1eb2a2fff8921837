const now = Date.parse('2026-06-15T09:00:00-07:00');

// Only the clock stands still: real input and output goes on, so a test can also call the back end.
beforeEach(() => jest.useFakeTimers({ now, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] }));
