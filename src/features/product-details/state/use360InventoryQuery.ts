import { useQuery } from '@tanstack/react-query';
import { getRequest } from '@/core/http/requests';
import { buildEnvironment } from '@/platform/environment';

/** Of a part that was photographed from all sides. Both are paths in the folder of these pictures. */
export interface ThreeSixtyImage {
  thumbnail: string;
  /** Names the single pictures. */
  uri: string;
}

const MINUTE = 60_000;

export const get360Url = (path: string): string => `${buildEnvironment.imageHostUrl}/360/en/US${path}`;

/** Which parts can be seen from all sides: one list for all product pages. */
export const use360InventoryQuery = () =>
  useQuery({
    queryKey: ['360-inventory'],
    queryFn: () => getRequest<{ skus?: Record<string, ThreeSixtyImage> }>(get360Url('/inventory.json')),
    staleTime: 10 * MINUTE,
    gcTime: 15 * MINUTE,
  });

interface FramesReply {
  items: { urls: string[] }[];
}

/** The addresses of a part's pictures, in the order in which it turns. */
export const use360ImageQuery = (path?: string) =>
  useQuery({
    queryKey: ['360-images', path],
    queryFn: () => getRequest<FramesReply>(get360Url(path!)),
    enabled: !!path,
    select: ({ items }) => items[0]!.urls.map((url) => `${get360Url(url)}?imwidth=640`),
  });
