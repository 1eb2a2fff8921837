import type { Page } from '@playwright/test';
import { loadYoga, MeasureMode, type Node } from 'yoga-layout/load';

/** What a browser has made of an element, and from which styles. */
interface Drawn {
  /** How tests and screen readers call it. */
  name?: string | null;
  text: string;
  /** Left, top, width and height. */
  box?: number[];
  styles: Record<string, string>;
  /** Missing in texts, fields and pictures, whose size comes from within. */
  children?: Drawn[];
  inner: { width: number; height: number };
  /** The width of a text in one line. */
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

/** Each with the beginning of its constants. */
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

/** Runs in the page. Gives the app, and each layer above it. */
function readPage(styleNames: string[]) {
  const layers: Drawn[] = [];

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

  function read(element: Element): Drawn[] {
    const style = getComputedStyle(element);
    if (style.display === 'none') return [];
    // React Native gives each element a class. All others are there for browsers alone, except for pictures.
    if (!element.className && element.tagName !== 'IMG') return [...element.children].flatMap(read);

    const { offsetLeft, offsetTop, offsetWidth, offsetHeight, offsetParent } = element as HTMLElement;
    const asWritten = element.computedStyleMap(); // "50%", where `style` has pixels
    const getPixels = (name: string) => parseFloat(style.getPropertyValue(name));
    const getAround = (side: string) => getPixels(`padding-${side}`) + getPixels(`border-${side}-width`);
    const inner = {
      width: getPixels('width') - getAround('left') - getAround('right'),
      height: getPixels('height') - getAround('top') - getAround('bottom'),
    };
    const scale = element.getBoundingClientRect().width / getPixels('width');
    const isView = style.display === 'flex';
    const text = element.textContent;
    const drawn: Drawn = {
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
          // Where there is no border, its width as written isn't 0.
          name.startsWith('border') ? style.getPropertyValue(name) : String(asWritten.get(name)),
        ]),
      ),
      children: isView ? [...element.children].flatMap(read) : undefined,
      inner,
      length: isView || text.includes('\n') ? inner.width : measureLength(element) / scale,
    };
    if (style.position !== 'fixed') return [drawn];
    drawn.styles.position = 'absolute';
    layers.push(drawn);
    return [];
  }

  return [...read(document.body), ...layers];
}

const toLength = (value = '') =>
  value.endsWith('%') ? (value as '1%') : value.endsWith('px') ? parseFloat(value) : undefined;

const loading = loadYoga();

/** Lays out the same as a phone does. */
async function layOut(layer: Drawn, screen: { width: number; height: number }) {
  const yoga = await loading;
  const constants: Record<string, unknown> = yoga;
  const config = yoga.Config.create();
  config.setErrata(yoga.ERRATA_ALL); // as React Native does
  config.setPointScaleFactor(0); // no rounding

  function build({ styles, children, text, inner, length }: Drawn, isInRow = false) {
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
    // This is `flex: 1`. React Native's own version counts the least size in what the parent needs, and this one doesn't.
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
      // Browsers let all texts shrink, and phones go by `androidFontFix`.
      const isOneWord = styles['overflow-x'] === 'visible' && !/\S\s+\S/.test(text);
      if (styles['flex-shrink'] === '1') node.setFlexShrink(isOneWord ? 0 : 0.01);
      // Room without an end is NaN.
      node.setMeasureFunc((room, mode, roomBelow) => ({
        width: mode === MeasureMode.Exactly ? room : Math.min(length, room || Infinity),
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

/** Letters of two sizes on one line stand up to 3 points off here. */
const TOLERANCE = 4;

const getTexts = ({ children, text }: Drawn): string[] =>
  children?.flatMap(getTexts) ?? [text.replace(/\s+/g, ' ').trim()];

const describe = ([left, top, width, height]: number[]) => `${width} × ${height} at ${left}, ${top}`;

/** Names the innermost alone: what is around them is as wrong. */
function compare(node: Node, drawn: Drawn, around = 'the app'): string[] {
  const { box, children = [] } = drawn;
  const name = drawn.name || around;
  const inside = children.flatMap((child, index) => compare(node.getChild(index), child, name));
  const { left, top, width, height } = node.getComputedLayout();
  const onPhone = [left, top, width, height].map(Math.round);
  const isSame = !box || box.every((value, index) => Math.abs(value - onPhone[index]!) <= TOLERANCE);
  if (inside.length > 0 || isSame) return inside;
  const texts = getTexts(drawn).filter(Boolean).join(' | ').slice(0, 200);
  return [
    `${drawn.name ? '' : 'in '}${name}: “${texts}” is ${describe(box)} in a browser, ${describe(onPhone)} on a phone`,
  ];
}

/**
 * What a phone lays out otherwise than this browser, by React Native's own layout engine. What mostly helps:
 *
 * - A view that is only as wide as its content (`alignSelf`) goes wrong if a row in it has a `flex: 1`: put a row around it.
 * - In a row, a view with texts pushes its neighbours away: give it `flexShrink: 1`.
 * - In a row with `flexWrap`, a picture with an `aspectRatio` has no height, and a text with `flexGrow` needs
 *   `flexShrink: 0` to go into the next line.
 * - A column that is less high than its texts cuts off lines of them: let it grow or scroll.
 */
export async function findMisplaced(page: Page) {
  const found: string[] = [];
  for (const layer of await page.evaluate(readPage, styleNames)) {
    const root = await layOut(layer, page.viewportSize()!);
    found.push(...compare(root.getChild(0), layer));
    root.freeRecursive();
  }
  return found;
}
