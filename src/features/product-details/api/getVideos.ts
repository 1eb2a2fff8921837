/*
 * Loads the videos of a part from one of two endpoints, chosen by a flag, and brings both replies
 * into one form. A failed request is reported and gives an empty list.
 */
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { getGCPVideosEndpointEnabled } from '@/core/configuration/monetateFlags';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getRequest } from '@/core/http/requests';
import { getState } from '@/core/store/storeAccess';
import type { ProductVideo } from '../state/productDetailsRecords';
import { normalizeVideoResponse } from './productDetailsMapper';
import type { VideoReply } from './wire';

async function requestVideos(skuId: string): Promise<(VideoReply | ProductVideo)[] | undefined> {
  if (getGCPVideosEndpointEnabled(getState()))
    return getRequest<VideoReply[]>(URLBuilderNew.getDIYVideosAcesUrl(), { country: 'USA', skuId });
  // This reply is keyed by SKU. A SKU without an entry gives undefined, which
  // `normalizeVideoResponse` turns into an empty list.
  const videos = await getRequest<Record<string, ProductVideo[]>>(URLBuilderNew.getDIYVideos(skuId));
  return videos[skuId];
}

/** The videos of a part. Empty after a failure, because the page works without them. */
export async function getVideos(skuId: string): Promise<ProductVideo[]> {
  try {
    // The `await` inside the `try` is needed for a rejected request to reach the `catch`.
    return normalizeVideoResponse(await requestVideos(skuId));
  } catch (error) {
    notifyAboutError(error);
    return [];
  }
}
