/*
 * Loads editorial content for the header, Home and the cart, and hands it to the screens through
 * React Query. Each content type has a description, from which getContent builds a loader that
 * requests the entry, filters one field by segments and caches the result. The useContent hook
 * runs that loader and falls back to the cached entry while the query has no data.
 */
import { useQuery } from '@tanstack/react-query';
import { getContentstackEnabled } from '@/core/configuration/globalConfig';
import { cmsSegmentsSelector, type Visitor, visitorSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { getContentByContentType } from '../api/contentClient';
import type { CSContentEntry, ModularBlock, PromoEntry } from './contentRecords';
import { cacheContent, getCachedContent } from '@/core/storage/contentCache';
import { deepSegmentationFilter } from './segmentation';

interface Content<Field extends string> {
  contentTypeUid: string;
  referenceFieldPath: readonly string[];
  /** The field that is filtered by the customer's segments. */
  field: Field;
  /** The name in the query key. */
  name: string;
}

/**
 * The literal types from "as const" let useContent check that the field name fits the type of the
 * returned data.
 */
const header = {
  contentTypeUid: 'header',
  referenceFieldPath: ['header_promo'],
  field: 'header_promo',
  name: 'header',
} as const;

const homeScreen = {
  contentTypeUid: 'homepage_app',
  referenceFieldPath: [
    'homepage_body.banner_app.banner_app',
    'homepage_body.carousel_app.carousel_app',
    'homepage_body.feature_content_app.feature_content_app',
  ],
  field: 'homepage_body',
  name: 'homescreen',
} as const;

const cartScreen = {
  contentTypeUid: 'cart_page_app',
  referenceFieldPath: ['modular_blocks.banner_app.banner_app'],
  field: 'modular_blocks',
  name: 'cartscreen',
} as const;

/** The last content, and the type of visitor for whom it was loaded. */
interface CachedContent {
  visitor: Visitor;
  entry: CSContentEntry;
}

const getContent =
  ({ field, ...request }: Content<string>) =>
  async (segments: readonly string[]): Promise<CSContentEntry> => {
    // Read before the request, so the cached entry is marked with the visitor type at the start,
    // even if that changes while the reply is on its way.
    const visitor = visitorSelector(getState());
    const content = await getContentByContentType(request);
    // Only this one field is filtered; the rest of the entry is kept as it came.
    const entry = { ...content, [field]: deepSegmentationFilter(content[field], segments) };
    // Each content type has one place in the cache, so the entry for the latest segments replaces
    // the one before.
    cacheContent(request.contentTypeUid, { visitor, entry } satisfies CachedContent);
    return entry;
  };

export const getCSHeaderPromoData = getContent(header);
export const getCSHomeScreenData = getContent(homeScreen);
export const getCSCartScreenData = getContent(cartScreen);

/**
 * Returns the editorial content for this customer. While it loads and after a failure, the content of the last visit
 * shows instead.
 */
function useContent<Field extends string, Value>(
  { contentTypeUid, name }: Content<Field>,
  getData: (segments: readonly string[]) => Promise<CSContentEntry>,
  needsSegments = true,
) {
  // Only an explicit false hides the data. While this is undefined, no query runs, but a cached
  // entry can already show.
  const enabled = useAppSelector(getContentstackEnabled);
  const segments = useAppSelector(cmsSegmentsSelector);
  const visitor = useAppSelector(visitorSelector);

  // The cached entry was filtered for the segments of its own load, which may differ from the
  // current ones.
  const cached = getCachedContent<CachedContent>(contentTypeUid);
  // While the visitor type is unknown, any cached entry will do. Once it is known, an entry cached
  // for another type is ignored.
  const isSameVisitor = visitor === 'unknown' || visitor === cached?.visitor;

  // Not passed as placeholder data, because that disappears after a failure.
  const { data = isSameVisitor ? cached?.entry : undefined, refetch } = useQuery({
    queryKey: ['contentstack', name, segments],
    // The segments are also part of the query key, so a change of segments starts a separate query
    // and the cached entry fills the gap.
    queryFn: () => getData(segments),
    enabled: !!enabled && (!needsSegments || segments.length > 0),
    retry: 1,
  });
  return {
    /** Undefined while the content is disabled. */
    data: enabled === false ? undefined : (data as { [Name in Field]?: Value } | undefined),
    refetch,
    enabled: !!enabled,
  };
}

export const useCSHeaderQuery = () => useContent<'header_promo', PromoEntry[]>(header, getCSHeaderPromoData);
export const useCSHomeScreenQuery = () =>
  useContent<'homepage_body', ModularBlock[]>(homeScreen, getCSHomeScreenData);
/**
 * The cart doesn't wait for segments. With an empty list it loads too, and then keeps just the
 * content that requires no segment.
 */
export const useCSCartScreenQuery = () =>
  useContent<'modular_blocks', ModularBlock[]>(cartScreen, getCSCartScreenData, false);
