// The app's timers go on for minutes. They mustn't keep the test's process alive, nor go off in the next file that it tests.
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
