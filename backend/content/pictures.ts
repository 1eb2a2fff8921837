/*
 * Draws the offers of the editors' content as SVG text. The name selects an offer, and the offer's
 * `call` decides between a slide and a banner. Both are strings of shapes in painting order, so
 * the ground must come first and later shapes cover earlier ones.
 */
import { brandOf } from '../world/catalogue/brands';
import { circle, line, move, rect, widthOf } from '../world/pictures/draw';
import { drawOn, type PictureName } from '../world/pictures/pictures';
import { shade } from '../world/pictures/shade';

interface Offer {
  /**
   * Slides have white words on this color and banners have dark ones, so it must contrast with the
   * one that applies.
   */
  ground: string;
  /** One or two lines. */
  headline: string[];
  /**
   * On a slide it stands at height 134. The headline lines are at 80 and 109, so a third one at
   * 138 would run into it.
   */
  text: string;
  /**
   * The button is 36 wider than these words, 18 on each side: it begins at 152 and the words at
   * 170.
   */
  call?: string;
  product: PictureName;
  brand: string;
}

const ORANGE = '#F26D0D';
const DARK = '#202124';
const WHITE = '#FFFFFF';

/** The offers with a `call` to action are slides of the carousel. The others are flat banners. */
const offers: Record<string, Offer> = {
  'cold-mornings': {
    ground: DARK,
    headline: ['READY FOR', 'COLD MORNINGS'],
    text: 'A fresh battery always starts.',
    call: 'SHOP BATTERIES',
    product: 'battery',
    brand: 'Ironvolt',
  },
  'clear-view': {
    ground: '#053D83',
    headline: ['SEE MORE', 'OF THE ROAD'],
    text: 'Blades for rain and snow.',
    call: 'SHOP WIPERS',
    product: 'wiperBlade',
    brand: 'Clearlane',
  },
  'stop-sooner': {
    ground: '#971E15',
    headline: ['STOP SOONER,', 'AND QUIETLY'],
    text: 'Pads and rotors that match.',
    call: 'SHOP BRAKE PADS',
    product: 'brakeRotor',
    brand: 'Granite Stop',
  },
  'member-oil': {
    ground: ORANGE,
    headline: ['FOR MEMBERS:', 'TIME FOR OIL'],
    text: 'Every jug earns you credits.',
    call: 'SHOP MOTOR OIL',
    product: 'oilJug',
    brand: 'Kestrova Select',
  },
  'winter-check': {
    ground: '#FFEDDF',
    headline: ['THE WINTER CHECK'],
    text: 'Five things to look at before it freezes.',
    product: 'jumpStarter',
    brand: 'Kestrova Select',
  },
};

/** As wide as the widest screen. A narrow screen shows only the middle 328 pixels, so all words must be in there. */
const drawSlide = ({ ground, headline, text, call = '', product, brand }: Offer) =>
  rect(0, 0, 600, 260, ground) +
  circle(408, 130, 112, shade(ground, 0.12)) +
  move(330, 52, drawOn(product, brandOf(brand), shade(ground, 0.12)), 0.78) +
  headline.map((words, index) => line(words, 152, 80 + 29 * index, 31, WHITE)).join('') +
  line(text, 152, 134, 16, WHITE) +
  rect(152, 160, widthOf(call, 17) + 36, 38, WHITE, 19) +
  line(call, 170, 185, 17, DARK);

/**
 * Draws only the first headline line, so a banner's whole headline must fit in it.
 */
const drawBanner = ({ ground, headline, text, product, brand }: Offer) =>
  rect(0, 0, 343, 100, ground) +
  move(240, 2, drawOn(product, brandOf(brand), ground), 0.48) +
  line(headline[0]!, 16, 49, 28, DARK) +
  line(text, 16, 72, 15, DARK);

/** Undefined if there is no such picture. */
export function drawOffer(name: string): string | undefined {
  // Checks for an own key, because a name like `constructor` would otherwise find something
  // inherited from the object's prototype.
  const offer = Object.hasOwn(offers, name) ? offers[name] : undefined;
  if (!offer) return undefined;
  // The sizes repeat those of the ground rectangles in the drawing functions. Change both
  // together, or the ground won't fill the picture.
  const [width, height, content] = offer.call ? [600, 260, drawSlide(offer)] : [343, 100, drawBanner(offer)];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice">${content}</svg>`;
}
