import type { FilePart } from '@/platform/form-file/types';
import { writeJpeg } from '@/platform/photos';

/** The largest photo that is uploaded, in bytes. */
export const MAX_FILE_SIZE = 5 * 1024 * 1024;

/** Of a photo that is too large. Each starts from the photo as it was chosen. */
const TRIES = [
  { scale: 0.7, quality: 100 },
  { scale: 1, quality: 70 },
  { scale: 0.7, quality: 70 },
];

const getName = (uri: string) => /[^/]+\.jpe?g$/.exec(uri)?.[0] ?? 'image.jpg';

/** The photo as a JPEG file to upload, made smaller if it has to be. It may still be too large. */
export async function imageToBlob(photoUri: string): Promise<FilePart> {
  const whole = await writeJpeg(photoUri, 100);
  let file = whole;
  for (const { scale, quality } of TRIES) {
    if (file.size <= MAX_FILE_SIZE) break;
    file = await writeJpeg(photoUri, quality, Math.round(whole.width * scale));
  }
  const { uri, size } = file;
  return { name: getName(uri), uri, type: 'image/jpeg', size };
}
