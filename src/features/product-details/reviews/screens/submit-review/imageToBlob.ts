import type { FilePart } from '@/platform/form-file/types';
import { type JpegFile, writeJpeg } from '@/platform/photos';

/** The largest photo that is uploaded, in bytes. */
export const MAX_FILE_SIZE = 5 * 1024 * 1024;

const TRIES = [
  { scale: 0.7, quality: 100 },
  { scale: 1, quality: 70 },
  { scale: 0.7, quality: 70 },
];

/** The first try that is small enough, else the last. Each starts from the photo as it was chosen. */
export async function getResizedData(uri: string, { width }: Pick<JpegFile, 'width'>): Promise<JpegFile> {
  const [{ scale, quality }, ...others] = TRIES as [(typeof TRIES)[0], ...typeof TRIES];
  let file = await writeJpeg(uri, quality, Math.round(width * scale));
  for (const next of others) {
    if (file.size <= MAX_FILE_SIZE) break;
    file = await writeJpeg(uri, next.quality, Math.round(width * next.scale));
  }
  return file;
}

const getName = (uri: string) => /[^/]+\.jpe?g$/.exec(uri)?.[0] ?? 'image.jpg';

/** The photo as a JPEG file to upload, made smaller if it has to be. */
export async function imageToBlob(photoUri: string): Promise<FilePart> {
  const whole = await writeJpeg(photoUri, 100);
  const { uri, size } = whole.size > MAX_FILE_SIZE ? await getResizedData(photoUri, whole) : whole;
  return { name: getName(uri), uri, type: 'image/jpeg', size };
}
