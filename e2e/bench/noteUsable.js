// Runs in the page before its first script: notes when the element of `usableSelector` can be seen and touched.
const look = () => {
  const element = document.querySelector(globalThis.usableSelector);
  const box = element?.getBoundingClientRect();
  const top = box?.width ? document.elementFromPoint(box.x + box.width / 2, box.y + box.height / 2) : null;
  if (top && (element.contains(top) || top.contains(element))) globalThis.usableAfter = performance.now();
  else requestAnimationFrame(look);
};
look();
