// Runs in each measured page before its first script.
// Returning customers see neither the welcome screen nor the invitation to join.
localStorage.setItem('storage\\IS_NOT_FIRST_TIME_KEY', 'true');
localStorage.setItem('storage\\APP_LAST_VERSION', '99.0.0');

const isInReach = (element) => {
  const { x, y, width, height } = element.getBoundingClientRect();
  const top = width ? document.elementFromPoint(x + width / 2, y + height / 2) : null;
  return !!top && (element.contains(top) || top.contains(element));
};

const TIMEOUT_MS = 30_000;
const LATE_MS = 20;

const waitFor = ({ selector, text }) =>
  new Promise((resolve, reject) => {
    const end = performance.now() + TIMEOUT_MS;
    const check = () => {
      const found = [...document.querySelectorAll(selector)].find(
        (element) => (text === undefined || element.textContent === text) && isInReach(element),
      );
      if (found) resolve(found);
      else if (performance.now() < end) requestAnimationFrame(check);
      else reject(new Error(`Not visible: ${selector} ${text ?? ''}`));
    };
    check();
  });

globalThis.watch = {
  waitUntilVisible: async (target) => {
    await waitFor(target);
    return performance.now();
  },
  press: async (button, answer) => {
    const element = await waitFor(button);
    const pressedAt = performance.now();
    element.click();
    await waitFor(answer);
    return { pressedAt, answeredAt: performance.now() };
  },
  scroll: async (target, frames) => {
    let element = await waitFor(target);
    while (!/auto|scroll/.test(getComputedStyle(element).overflowY)) element = element.parentElement;
    const startedAt = performance.now();
    for (let frame = 0; frame < frames; frame++) {
      element.scrollBy(0, 40);
      await new Promise(requestAnimationFrame);
    }
    return performance.now() - startedAt;
  },
  // Flings the list. Returns the percentage of late frames, and the longest time without any visible row.
  flingList: async (target, frames, points) => {
    const list = await waitFor(target);
    const frame = () => new Promise(requestAnimationFrame);
    // Where no row is rendered, the element at that point is the container of all rows.
    const holdsRows = (element) => element.querySelectorAll('img').length > 1;
    const isBlank = () => [300, 500].some((y) => holdsRows(document.elementFromPoint(200, y)));
    let [before, blankSince, lateFrames, longestBlank] = [await frame(), 0, 0, 0];
    for (let count = 0; count < frames; count++) {
      // Checked before the list moves, because it costs no extra layout then.
      if (!isBlank()) blankSince = 0;
      else longestBlank = Math.max(longestBlank, before - (blankSince ||= before));
      list.scrollBy(0, points);
      const now = await frame();
      if (now - before > LATE_MS) lateFrames++;
      before = now;
    }
    return { late: (lateFrames / frames) * 100, longestBlank };
  },
};
