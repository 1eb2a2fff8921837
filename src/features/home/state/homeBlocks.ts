import type { BannerEntry, CarouselEntry, FeaturedContentEntry, ModularBlock } from './contentRecords';

/** A part of Home. */
export type HomeBlock =
  | { kind: 'user' | 'savings' | 'store' | 'vehicle' | 'recommendations' | 'feedback' }
  | { kind: 'banner'; content: BannerEntry }
  | { kind: 'carousel'; content: CarouselEntry }
  /** Without content, the shop's own choice. */
  | { kind: 'categories'; content?: FeaturedContentEntry };

/** Home as the app itself lays it out. A customer without a store is asked for one before anything else. */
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

/** A block is the first of these things that it holds. Of pictures, none may be left that are for this customer. */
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

/** Newer content may have a form that this app doesn't know. Then it is as if there were none. */
function tryToRead(block: ModularBlock | null): HomeBlock | undefined {
  try {
    return block ? readBlock(block) : undefined;
  } catch {
    return undefined;
  }
}

/** Home as the editors have laid it out, or undefined when they have nothing for this customer. */
export function readBlocks(body: unknown): HomeBlock[] | undefined {
  if (!Array.isArray(body)) return undefined;
  const blocks = (body as (ModularBlock | null)[]).flatMap((block) => tryToRead(block) ?? []);
  return blocks.length > 0 ? blocks : undefined;
}

const own = new Set<HomeBlock['kind']>(['user', 'savings', 'store', 'vehicle']);

/** The newest blocks, with the customer's own in the order in which they stand already. */
export function keepPlaces(shown: readonly HomeBlock[], newest: readonly HomeBlock[]): HomeBlock[] {
  const place = ({ kind }: HomeBlock) => {
    const index = shown.findIndex((block) => block.kind === kind);
    return index === -1 ? shown.length : index;
  };
  const ordered = newest.filter(({ kind }) => own.has(kind)).sort((a, b) => place(a) - place(b));
  return newest.map((block) => (own.has(block.kind) ? ordered.shift()! : block));
}
