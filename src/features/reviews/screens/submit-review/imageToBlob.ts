import type { FilePart } from '@/platform/form-file/types';
import { writeJpeg } from '@/platform/photos';

/** The largest photo that is uploaded, in bytes. */
export const MAX_FILE_SIZE = 5 * 1024 * 1024;

/** The attempts to make a large photo smaller. Each one starts from the original photo. */
const ATTEMPTS = [
  { scale: 0.7, quality: 100 },
  { scale: 1, quality: 70 },
  { scale: 0.7, quality: 70 },
];

const getName = (uri: string) => /[^/]+\.jpe?g$/.exec(uri)?.[0] ?? 'image.jpg';

/**
 * Converts the photo to a JPEG file for the upload, and makes it smaller if needed. The file may still be too large.
 */
export async function imageToBlob(photoUri: string): Promise<FilePart> {
  const original = await writeJpeg(photoUri, 100);
  let file = original;
  for (const { scale, quality } of ATTEMPTS) {
    if (file.size <= MAX_FILE_SIZE) break;
    file = await writeJpeg(photoUri, quality, Math.round(original.width * scale));
  }
  const { uri, size } = file;
  return { name: getName(uri), uri, type: 'image/jpeg', size };
}
