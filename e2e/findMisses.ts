import type { Page } from '@playwright/test';

/** Runs in the page. */
async function checkPoints() {
  const controls =
    'a, button, input, select, textarea, [role=button], [role=combobox], [role=menuitem], [role=tab]';
  const step = 20;
  const root = document.getElementById('root');
  if (!root) return [];
  const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
  root.style.display = 'none';
  await wait(100);
  root.style.display = '';
  await wait(400);

  const isPainted = (element: Element) => {
    if (!element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return false;
    if (element.matches('svg *, img, video, canvas, iframe, input, textarea')) return true;
    const { backgroundColor, backgroundImage } = getComputedStyle(element);
    const hasText = [...element.childNodes].some((node) => node instanceof Text && !!node.data.trim());
    return hasText || backgroundImage !== 'none' || !backgroundColor.endsWith(', 0)');
  };
  const points: [number, number][] = [];
  for (let x = step / 2; x < innerWidth; x += step)
    for (let y = step / 2; y < innerHeight; y += step) points.push([x, y]);

  const pressed = points.map((point) => document.elementFromPoint(...point));
  // For a moment, all elements can be pressed. Without this, `elementsFromPoint` would leave some out.
  const inertElements = [...document.querySelectorAll<HTMLElement>('[inert]')];
  for (const element of inertElements) element.inert = false;
  const style = document.head.appendChild(document.createElement('style'));
  style.textContent = ':not(#_) { pointer-events: auto !important }';
  const visible = points.map((point) => document.elementsFromPoint(...point).find(isPainted));
  for (const element of inertElements) element.inert = true;
  style.remove();

  const name = (element: Element) =>
    element.closest('[aria-label]')?.ariaLabel || element.textContent || element.outerHTML.slice(0, 100);
  const hasPainted = (element: Element) => [element, ...element.querySelectorAll('*')].some(isPainted);
  const misses = points.flatMap((_, index) => {
    const [hit, top] = [pressed[index], visible[index]];
    if (!hit || !top) return [];
    const control = top.closest(controls);
    const isMissed = top.closest('[inert]')
      ? hit.closest(controls)
      : control && !control.contains(hit) && !hasPainted(hit.closest('[aria-modal=true]') ?? hit);
    return isMissed ? `"${name(top)}" is seen, but a press hits "${name(hit)}"` : [];
  });
  return [...new Set(misses)];
}

/**
 * Finds points where a press misses the visible control: the press goes through it, or an invisible element catches the
 * press. Before that, this hides the app for a moment, as a screen that covers the app does.
 */
export const findMisses = (page: Page) => page.evaluate(checkPoints);
