// The app's timers go on for minutes. After the last test, they would go off in the next file that this process tests.
const started = [];
for (const name of ['setTimeout', 'setInterval']) {
  const start = global[name];
  global[name] = (...args) => {
    const timer = start(...args);
    started.push(timer);
    return timer;
  };
}
afterAll(() => started.forEach((timer) => clearTimeout(timer)));
