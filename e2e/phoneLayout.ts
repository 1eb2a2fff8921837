import type { Page } from '@playwright/test';
import { loadYoga, MeasureMode, type Node } from 'yoga-layout/load';

/** An element as the browser has rendered it, with its styles. */
interface RenderedElement {
  /** The accessible name or the test id. */
  name?: string | null;
  text: string;
  /** Left, top, width and height. */
  box?: number[];
  styles: Record<string, string>;
  /** Undefined for texts, fields and pictures, which have a size of their own. */
  children?: RenderedElement[];
  inner: { width: number; height: number };
  /** The width of the text on a single line. */
  length: number;
}

const sides = ['left', 'top', 'right', 'bottom'];

const lengths = {
  width: 'setWidth',
  height: 'setHeight',
  'min-width': 'setMinWidth',
  'min-height': 'setMinHeight',
  'max-width': 'setMaxWidth',
  'max-height': 'setMaxHeight',
  'flex-basis': 'setFlexBasis',
} as const;

/** Yoga's setter for each style, and the prefix of its constants. */
const choices = {
  position: ['setPositionType', 'POSITION_TYPE'],
  'flex-direction': ['setFlexDirection', 'FLEX_DIRECTION'],
  'flex-wrap': ['setFlexWrap', 'WRAP'],
  'justify-content': ['setJustifyContent', 'JUSTIFY'],
  'align-items': ['setAlignItems', 'ALIGN'],
  'align-self': ['setAlignSelf', 'ALIGN'],
  'align-content': ['setAlignContent', 'ALIGN'],
} as const;

const styleNames = [
  ...Object.keys({ ...lengths, ...choices }),
  ...sides.flatMap((side) => [side, `margin-${side}`, `padding-${side}`, `border-${side}-width`]),
  'flex-grow',
  'flex-shrink',
  'row-gap',
  'column-gap',
  'aspect-ratio',
  'overflow-x',
  'overflow-y',
];

/** Runs in the page. Returns the app and each layer above it. */
function readPage(styleNames: string[]) {
  const layers: RenderedElement[] = [];

  function measureLength(element: Element) {
    const range = document.createRange();
    const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
    let length = 0;
    while (texts.nextNode()) {
      range.selectNodeContents(texts.currentNode);
      for (const line of range.getClientRects()) length += line.width;
    }
    return length;
  }

  function read(element: Element): RenderedElement[] {
    const style = getComputedStyle(element);
    if (style.display === 'none') return [];
    // Elements of React Native have a class, except for pictures. All others exist only in browsers.
    if (!element.className && element.tagName !== 'IMG') return [...element.children].flatMap(read);

    const { offsetLeft, offsetTop, offsetWidth, offsetHeight, offsetParent } = element as HTMLElement;
    const asWritten = element.computedStyleMap(); // "50%", while `style` has pixels
    const getPixels = (name: string) => parseFloat(style.getPropertyValue(name));
    const getAround = (side: string) => getPixels(`padding-${side}`) + getPixels(`border-${side}-width`);
    const inner = {
      width: getPixels('width') - getAround('left') - getAround('right'),
      height: getPixels('height') - getAround('top') - getAround('bottom'),
    };
    const scale = element.getBoundingClientRect().width / getPixels('width');
    const isView = style.display === 'flex';
    const text = element.textContent;
    const rendered: RenderedElement = {
      name: element.ariaLabel ?? element.getAttribute('data-testid'),
      text,
      box: offsetParent
        ? [
            offsetLeft + offsetParent.clientLeft,
            offsetTop + offsetParent.clientTop,
            offsetWidth,
            offsetHeight,
          ]
        : undefined,
      styles: Object.fromEntries(
        styleNames.map((name) => [
          name,
          // Without a border, the specified width isn't 0.
          name.startsWith('border') ? style.getPropertyValue(name) : String(asWritten.get(name)),
        ]),
      ),
      children: isView ? [...element.children].flatMap(read) : undefined,
      inner,
      length: isView || text.includes('\n') ? inner.width : measureLength(element) / scale,
    };
    if (style.position !== 'fixed') return [rendered];
    rendered.styles.position = 'absolute';
    layers.push(rendered);
    return [];
  }

  return [...read(document.body), ...layers];
}

const toLength = (value = '') =>
  value.endsWith('%') ? (value as '1%') : value.endsWith('px') ? parseFloat(value) : undefined;

const loading = loadYoga();

/** Calculates the layout as a phone does, with React Native's layout engine. */
async function layOut(layer: RenderedElement, screen: { width: number; height: number }) {
  const yoga = await loading;
  const constants: Record<string, unknown> = yoga;
  const config = yoga.Config.create();
  config.setErrata(yoga.ERRATA_ALL); // as React Native does
  config.setPointScaleFactor(0); // no rounding

  function build({ styles, children, text, inner, length }: RenderedElement, isInRow = false) {
    const node = yoga.Node.create(config);
    for (const [name, [setter, beginning]] of Object.entries(choices)) {
      const choice = constants[`${beginning}_${styles[name]!.toUpperCase().replace('-', '_')}`];
      if (choice !== undefined) node[setter](choice as never);
    }
    for (const [name, setter] of Object.entries(lengths)) node[setter](toLength(styles[name]));
    for (const [edge, side] of sides.entries()) {
      const margin = styles[`margin-${side}`];
      node.setMargin(edge, margin === 'auto' ? margin : toLength(margin));
      node.setPosition(edge, toLength(styles[side]));
      node.setPadding(edge, toLength(styles[`padding-${side}`]));
      node.setBorder(edge, parseFloat(styles[`border-${side}-width`]!));
    }
    node.setGap(yoga.GUTTER_ROW, toLength(styles['row-gap']));
    node.setGap(yoga.GUTTER_COLUMN, toLength(styles['column-gap']));
    node.setFlexGrow(Number(styles['flex-grow']));
    node.setFlexShrink(Number(styles['flex-shrink']));
    // This is `flex: 1`. React Native's version of Yoga includes the minimum size in the parent's size, but this
    // version doesn't.
    if (styles['flex-basis'] === '0%')
      node.setFlexBasis(toLength(styles[isInRow ? 'min-width' : 'min-height']) ?? 0);
    if (/auto|scroll/.test(`${styles['overflow-x']} ${styles['overflow-y']}`))
      node.setOverflow(yoga.OVERFLOW_SCROLL);
    const [ratio, by = 1] = styles['aspect-ratio']!.split('/').map(parseFloat);
    if (ratio) node.setAspectRatio(ratio / by);

    if (children) {
      const isRow = styles['flex-direction']!.startsWith('row');
      for (const [index, child] of children.entries()) node.insertChild(build(child, isRow), index);
    } else if (text) {
      // In a browser, all texts can shrink. On a phone, `androidFontFix` decides that.
      const isOneWord = styles['overflow-x'] === 'visible' && !/\S\s+\S/.test(text);
      if (styles['flex-shrink'] === '1') node.setFlexShrink(isOneWord ? 0 : 0.01);
      // Unlimited space is NaN.
      node.setMeasureFunc((availableWidth, mode, roomBelow) => ({
        width: mode === MeasureMode.Exactly ? availableWidth : Math.min(length, availableWidth || Infinity),
        height: Math.min(inner.height, roomBelow || Infinity),
      }));
    } else node.setMeasureFunc(() => inner);
    return node;
  }

  const root = yoga.Node.create(config);
  root.setWidth(screen.width);
  root.setHeight(screen.height);
  root.insertChild(build(layer), 0);
  root.calculateLayout(undefined, undefined);
  return root;
}

/** Text with two font sizes on one line is up to 3 points off here. */
const TOLERANCE = 4;

const getTexts = ({ children, text }: RenderedElement): string[] =>
  children?.flatMap(getTexts) ?? [text.replace(/\s+/g, ' ').trim()];

const describe = ([left, top, width, height]: number[]) => `${width} × ${height} at ${left}, ${top}`;

/** Reports only the innermost elements, because the elements around them are wrong, too. */
function compare(node: Node, rendered: RenderedElement, around = 'the app'): string[] {
  const { box, children = [] } = rendered;
  const name = rendered.name || around;
  const inside = children.flatMap((child, index) => compare(node.getChild(index), child, name));
  const { left, top, width, height } = node.getComputedLayout();
  const onPhone = [left, top, width, height].map(Math.round);
  const isSame = !box || box.every((value, index) => Math.abs(value - onPhone[index]!) <= TOLERANCE);
  if (inside.length > 0 || isSame) return inside;
  const texts = getTexts(rendered).filter(Boolean).join(' | ').slice(0, 200);
  return [
    `${rendered.name ? '' : 'in '}${name}: “${texts}” is ${describe(box)} in a browser, ${describe(onPhone)} on a phone`,
  ];
}

/**
 * Finds elements that a phone lays out differently from this browser. Common causes:
 *
 * - A view that is as wide as its content (`alignSelf`) contains a row with `flex: 1`: put a row around the view.
 * - A view with texts pushes its neighbours out of a row: give it `flexShrink: 1`.
 * - In a row with `flexWrap`, a picture with an `aspectRatio` has no height, and a text with `flexGrow` wraps only with
 *   `flexShrink: 0`.
 * - A column is lower than its texts and cuts off their last lines: let it grow or scroll.
 */
export async function findLayoutDifferences(page: Page) {
  const found: string[] = [];
  for (const layer of await page.evaluate(readPage, styleNames)) {
    const root = await layOut(layer, page.viewportSize()!);
    found.push(...compare(root.getChild(0), layer));
    root.freeRecursive();
  }
  return found;
}
