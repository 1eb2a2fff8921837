import { getExternalUrl } from '@/core/http/requests';
import { withTimeout } from '@/core/withTimeout';
import { buildEnvironment } from '@/platform/environment';
import type { CSContentEntry } from '../state/contentRecords';

/** Nobody waits for it: Home is whole without. */
const REQUEST_TIMEOUT_MS = 8000;

interface ContentRequest {
  contentTypeUid: string;
  /** Where the entry refers to others that it shall bring along. */
  referenceFieldPath?: readonly string[];
}

/** The only road to what the editors write. Gives the first entry of a type. */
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
