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
  /** The part of the entry that is cut to the customer's segments. */
  field: Field;
  /** In the key of the query. */
  name: string;
}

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

/** What was shown last of some content, and to whom. */
interface CachedContent {
  visitor: Visitor;
  entry: CSContentEntry;
}

const getContent =
  ({ field, ...request }: Content<string>) =>
  async (segments: readonly string[]): Promise<CSContentEntry> => {
    const visitor = visitorSelector(getState());
    const content = await getContentByContentType(request);
    const entry = { ...content, [field]: deepSegmentationFilter(content[field], segments) };
    cacheContent(request.contentTypeUid, { visitor, entry } satisfies CachedContent);
    return entry;
  };

export const getCSHeaderPromoData = getContent(header);
export const getCSHomeScreenData = getContent(homeScreen);
export const getCSCartScreenData = getContent(cartScreen);

/**
 * What the editors have written for this customer. Until it has come, and when it can't be had, it is what was there the
 * last time: so the app begins as it was left.
 */
function useContent<Field extends string, Value>(
  { contentTypeUid, name }: Content<Field>,
  getData: (segments: readonly string[]) => Promise<CSContentEntry>,
  needsSegments = true,
) {
  const enabled = useAppSelector(getContentstackEnabled);
  const segments = useAppSelector(cmsSegmentsSelector);
  const visitor = useAppSelector(visitorSelector);

  const kept = getCachedContent<CachedContent>(contentTypeUid);
  const isTheirs = visitor === 'unknown' || visitor === kept?.visitor;

  // Not as placeholder data, which would be gone after a failure.
  const { data = isTheirs ? kept?.entry : undefined, refetch } = useQuery({
    queryKey: ['contentstack', name, segments],
    queryFn: () => getData(segments),
    enabled: !!enabled && (!needsSegments || segments.length > 0),
    retry: 1,
  });
  return {
    /** Nothing while the content is switched off. */
    data: enabled === false ? undefined : (data as { [Name in Field]?: Value } | undefined),
    refetch,
    enabled: !!enabled,
  };
}

export const useCSHeaderQuery = () => useContent<'header_promo', PromoEntry[]>(header, getCSHeaderPromoData);
export const useCSHomeScreenQuery = () =>
  useContent<'homepage_body', ModularBlock[]>(homeScreen, getCSHomeScreenData);
export const useCSCartScreenQuery = () =>
  useContent<'modular_blocks', ModularBlock[]>(cartScreen, getCSCartScreenData, false);
