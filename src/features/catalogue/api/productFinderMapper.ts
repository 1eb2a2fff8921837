/*
 * Picks the product finder out of a shelf's additional content and flattens it for display. The
 * reply keeps pictures and tooltips in numbered fields beside the items, counted from 1, so the
 * item at index 0 gets `imageColumn1`.
 */
import { decode } from 'html-entities';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import type { ProductFinderData } from '../state/productRecords';
import type { CategoryProductsReply } from './wire';

const toText = (value: unknown) => (typeof value === 'string' ? value : undefined);

/**
 * Tags are removed before entities are decoded, so an encoded "&lt;b&gt;" survives as the text
 * "<b>". A non-string gives an empty string.
 */
const stripUnecessaryTags = (text: unknown) =>
  decode((toText(text) ?? '').replace(/<\/?[a-z!][^>]*>/gi, '')).trim();

/** Undefined for most shelves, which have no product finder. */
export function mapProductFinder(reply: CategoryProductsReply = {}): ProductFinderData | undefined {
  const body = reply.contents?.contents?.[0]?.shelfPageBody;
  const blocks = body?.find(({ name }) => name === 'Product Finder')?.contents ?? [];
  // Several blocks are reported, but the first is still used.
  if (blocks.length > 1) notifyAboutError('productFinderRaw has more than 1 item', { contents: blocks });
  const block = blocks[0];
  if (!block) return undefined;
  return {
    header: block.header,
    description: stripUnecessaryTags(block.description),
    backgroundImage: block.backgroundImage,
    warningMessage: block.warningMessage || block.warning || '',
    productFinderItems: (block.ProductFinder ?? []).map((item, i) => ({
      ...item,
      subtext: stripUnecessaryTags(item.subtext),
      imageUrl: toText(block[`imageColumn${i + 1}`]),
      tooltipHeader: toText(block[`tooltipColumnHeader${i + 1}`]),
      tooltipContent: stripUnecessaryTags(block[`tooltipColumnContent${i + 1}`]),
    })),
  };
}
