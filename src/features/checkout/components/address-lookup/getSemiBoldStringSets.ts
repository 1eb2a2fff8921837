import type { AddressLookupItem } from '../../api/addressLookupApi';

export interface HighlightSegment {
  bold: boolean;
  str: string;
}

/** Splits a suggestion into the parts that match the typed text, which are bold, and the rest. */
export function getSemiBoldStringSets({
  Text,
  Highlight,
}: Pick<AddressLookupItem, 'Text' | 'Highlight'>): HighlightSegment[] {
  const segments: HighlightSegment[] = [];
  let end = 0;
  for (const range of Highlight ? Highlight.split(',') : []) {
    const [from = 0, to = 0] = range.split('-').map(Number);
    segments.push({ bold: false, str: Text.slice(end, from) }, { bold: true, str: Text.slice(from, to) });
    end = to;
  }
  return [...segments, { bold: false, str: Text.slice(end) }].filter(({ str }) => str !== '');
}
