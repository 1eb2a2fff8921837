import { useQuery } from '@tanstack/react-query';
import { getRequest } from '@/core/http/requests';
import { buildEnvironment } from '@/platform/environment';

/** The 360° view of a part. Both fields are paths in the folder of these pictures. */
export interface ThreeSixtyImage {
  thumbnail: string;
  /** The path of the list of pictures. */
  uri: string;
}

const MINUTE = 60_000;

export const get360Url = (path: string): string => `${buildEnvironment.imageHostUrl}/360/en/US${path}`;

/** All parts with a 360° view. All product pages share this list. */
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

/** The URLs of the pictures of a part, in the order of rotation. */
export const use360ImageQuery = (path?: string) =>
  useQuery({
    queryKey: ['360-images', path],
    queryFn: () => getRequest<FramesReply>(get360Url(path!)),
    enabled: !!path,
    select: ({ items }) => items[0]!.urls.map((url) => `${get360Url(url)}?imwidth=640`),
  });
