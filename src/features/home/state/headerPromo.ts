import type { PromoEntry } from './contentRecords';

interface PromoLine {
  color?: string;
  content?: string;
}

const COLOUR = /#(?:[\da-f]{6}|[\da-f]{3})\b/i;
const TAG = /<\/?[^>]+(?:>|$)/g;

/** The lines contain HTML. The app only uses its color and its text. */
export const parseHeaderPromo = (ad: PromoEntry['ad'] = []): PromoLine[] =>
  ad.map(({ text_content: text }) => ({
    color: text && COLOUR.exec(text)?.[0],
    content: text?.replaceAll(TAG, ''),
  }));
