// The app's timers run for minutes. They must neither keep the test's process alive nor fire during the next test file.
const timers = [];
for (const name of ['setTimeout', 'setInterval']) {
  const start = global[name];
  global[name] = (...args) => {
    const timer = start(...args).unref();
    timers.push(timer);
    return timer;
  };
}
afterAll(() => timers.forEach((timer) => clearTimeout(timer)));
