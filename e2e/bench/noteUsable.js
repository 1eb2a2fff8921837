// Runs in the page before its first script, and notes two times. `usableAfter`: an element of `usableSelector` can be seen
// and touched. `answeredAfter`: the tab that was tapped at that moment shows its page.
const canTouch = (element) => {
  const box = element?.getBoundingClientRect();
  const top = box?.width ? document.elementFromPoint(box.x + box.width / 2, box.y + box.height / 2) : null;
  return !!top && (element.contains(top) || top.contains(element));
};

const waitFor = (find) =>
  new Promise((resolve) => {
    const look = () => {
      const element = find();
      if (canTouch(element)) resolve(element);
      else requestAnimationFrame(look);
    };
    look();
  });

const findShop = (selector) =>
  [...document.querySelectorAll(selector)].find(({ textContent }) => textContent === 'Shop');

void (async () => {
  await waitFor(() => document.querySelector(globalThis.usableSelector));
  globalThis.usableAfter = performance.now();
  const tab = findShop('[role="button"]');
  if (!tab) return;
  tab.click();
  await waitFor(() => findShop('h1, h2'));
  globalThis.answeredAfter = performance.now();
})();
