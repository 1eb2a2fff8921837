import type { BannerEntry, CarouselEntry, FeaturedContentEntry, ModularBlock } from './contentRecords';

export type HomeBlock =
  | { kind: 'user' | 'savings' | 'store' | 'vehicle' | 'recommendations' | 'feedback' }
  | { kind: 'banner'; content: BannerEntry }
  | { kind: 'carousel'; content: CarouselEntry }
  /** Without content, the app shows its own selection. */
  | { kind: 'categories'; content?: FeaturedContentEntry };

/** The app's own layout of Home. For a customer without a store, the store card comes before the vehicle card. */
export const getFixedLayout = (hasStore: boolean): HomeBlock[] => [
  { kind: 'user' },
  { kind: 'savings' },
  { kind: hasStore ? 'vehicle' : 'store' },
  { kind: hasStore ? 'store' : 'vehicle' },
  { kind: 'categories' },
  { kind: 'recommendations' },
  { kind: 'feedback' },
];

const hasPicture = ({ image }: Pick<BannerEntry, 'image'>) => !!image?.image_url;

/**
 * A block has the kind of the first field that is set. Pictures are skipped if none is left for this customer's
 * segments.
 */
function readBlock(block: ModularBlock): HomeBlock | undefined {
  const banner = block.banner_app?.banner_app?.[0];
  if (banner && hasPicture(banner)) return { kind: 'banner', content: banner };
  const carousel = block.carousel_app?.carousel_app?.[0];
  if (carousel?.carousel_content?.some(hasPicture)) return { kind: 'carousel', content: carousel };
  if (block.my_store?.enable) return { kind: 'store' };
  if (block.my_garage?.enable) return { kind: 'vehicle' };
  if (block.rewards_signin?.enable) return { kind: 'user' };
  if (block.store_savings?.enable) return { kind: 'savings' };
  const categories = block.feature_content_app?.feature_content_app?.[0];
  if (categories?.feature_content?.some(Boolean)) return { kind: 'categories', content: categories };
  if (block.product_recommendation?.enable) return { kind: 'recommendations' };
  if (block.feedback_button?.enable) return { kind: 'feedback' };
  return undefined;
}

/** Undefined if the content has a newer format that this app doesn't know. */
function readBlockSafely(block: ModularBlock | null): HomeBlock | undefined {
  try {
    return block ? readBlock(block) : undefined;
  } catch {
    return undefined;
  }
}

/** The editorial layout of Home. Undefined if there is none for this customer. */
export function readBlocks(body: unknown): HomeBlock[] | undefined {
  if (!Array.isArray(body)) return undefined;
  const blocks = (body as (ModularBlock | null)[]).flatMap((block) => readBlockSafely(block) ?? []);
  return blocks.length > 0 ? blocks : undefined;
}

const customerBlocks = new Set<HomeBlock['kind']>(['user', 'savings', 'store', 'vehicle']);

/** Returns the latest blocks, but keeps the order of the customer's own blocks that are already visible. */
export function keepOrder(shownBlocks: readonly HomeBlock[], newBlocks: readonly HomeBlock[]): HomeBlock[] {
  const positionOf = ({ kind }: HomeBlock) => {
    const index = shownBlocks.findIndex((block) => block.kind === kind);
    return index === -1 ? shownBlocks.length : index;
  };
  const ordered = newBlocks
    .filter(({ kind }) => customerBlocks.has(kind))
    .sort((a, b) => positionOf(a) - positionOf(b));
  return newBlocks.map((block) => (customerBlocks.has(block.kind) ? ordered.shift()! : block));
}
