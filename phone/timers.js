// The app's timers run for minutes. They must neither keep the test's process alive nor fire during the next test file.
const started = [];
for (const name of ['setTimeout', 'setInterval']) {
  const start = global[name];
  global[name] = (...args) => {
    const timer = start(...args).unref();
    started.push(timer);
    return timer;
  };
}
afterAll(() => started.forEach((timer) => clearTimeout(timer)));
