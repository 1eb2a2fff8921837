const now = Date.parse('2026-06-15T09:00:00-07:00');

// Only the clock and the timers are fake. Network and file access work, so that a test can call the back end.
beforeEach(() => jest.useFakeTimers({ now, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] }));
