import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';
import { getContentstackEnabled } from '@/core/configuration/globalConfig';
import { cmsSegmentsSelector, type Visitor, visitorSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { getContentByContentType } from '../api/contentClient';
import type { CSContentEntry, ModularBlock, PromoEntry } from './contentRecords';
import { keepContent, recallContent } from '@/core/storage/keptContent';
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

const cutToSegments = (entry: CSContentEntry, field: string, segments: readonly string[]) => ({
  ...entry,
  [field]: deepSegmentationFilter(entry[field], segments),
});

const getContent =
  ({ field, ...request }: Content<string>) =>
  async (segments: readonly string[]): Promise<CSContentEntry> => {
    const entry = await getContentByContentType(request);
    keepContent(request.contentTypeUid, entry);
    return cutToSegments(entry, field, segments);
  };
export const getCSHeaderPromoData = getContent(header);
export const getCSHomeScreenData = getContent(homeScreen);
export const getCSCartScreenData = getContent(cartScreen);

interface KnownSegments {
  visitor: Visitor;
  segments: readonly string[];
}
const KNOWN_SEGMENTS = 'segments';

/** Until the back end has told them, they are those of the last visit, unless it was by somebody else. */
function useLikelySegments(): readonly string[] {
  const segments = useAppSelector(cmsSegmentsSelector);
  const visitor = useAppSelector(visitorSelector);
  useEffect(() => {
    if (segments.length > 0 && visitor !== 'unknown')
      keepContent(KNOWN_SEGMENTS, { visitor, segments } satisfies KnownSegments);
  }, [segments, visitor]);

  if (segments.length > 0) return segments;
  const known = recallContent<KnownSegments>(KNOWN_SEGMENTS);
  return known && (visitor === 'unknown' || visitor === known.visitor) ? known.segments : segments;
}

/**
 * What the editors have written for this customer. Until it has come, and when it can't be had, it is what was there the
 * last time: so the app begins as it was left.
 */
function useContent<Field extends string, Value>(
  { contentTypeUid, field, name }: Content<Field>,
  getData: (segments: readonly string[]) => Promise<CSContentEntry>,
  needsSegments = true,
) {
  const enabled = useAppSelector(getContentstackEnabled);
  const segments = useAppSelector(cmsSegmentsSelector);
  const likelySegments = useLikelySegments();

  const keptData = useMemo(() => {
    const kept = recallContent<CSContentEntry>(contentTypeUid);
    // Without any segments, parts would be missing that are written for one or the other.
    if (!kept || (needsSegments && likelySegments.length === 0)) return undefined;
    return cutToSegments(kept, field, likelySegments);
  }, [contentTypeUid, field, needsSegments, likelySegments]);

  // Not as placeholder data, which would be gone after a failure.
  const { data = keptData, refetch } = useQuery({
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
