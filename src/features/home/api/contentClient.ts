import { getExternalUrl } from '@/core/http/requests';
import { withTimeout } from '@/core/withTimeout';
import { buildEnvironment } from '@/platform/environment';
import type { CSContentEntry } from '../state/contentRecords';

/** Shorter than for other requests, because Home works without this content. */
const REQUEST_TIMEOUT_MS = 8000;

interface ContentRequest {
  contentTypeUid: string;
  /** Fields with references to other entries, which are then included in the reply. */
  referenceFieldPath?: readonly string[];
}

/** Loads the first entry of a content type from the content management system. All editorial content is loaded here. */
export async function getContentByContentType({
  contentTypeUid,
  referenceFieldPath,
}: ContentRequest): Promise<CSContentEntry> {
  const { contentUrl, contentApiKey, contentDeliveryToken, env } = buildEnvironment;
  const url = `${contentUrl}/v3/content_types/${contentTypeUid}/entries`;
  const query = {
    environment: env === 'PROD' ? 'production' : 'development',
    include: referenceFieldPath,
  };
  const keys = { api_key: contentApiKey, access_token: contentDeliveryToken };
  const request = getExternalUrl<{ entries?: unknown[] }>(url, query, undefined, keys);
  const reply = await withTimeout(request, { timeoutMs: REQUEST_TIMEOUT_MS }).catch(() => {
    throw new Error(`Fetching Content for ${contentTypeUid} failure`);
  });
  const entry = reply.entries?.[0];
  if (typeof entry !== 'object' || !entry) throw new Error('Content does not match schema');
  return entry as CSContentEntry;
}
