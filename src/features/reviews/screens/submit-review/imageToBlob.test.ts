import { writeJpeg } from '@/platform/photos';
import { imageToBlob } from './imageToBlob';

jest.mock('@/platform/photos', () => ({ writeJpeg: jest.fn() }));

/** A picture of 1000 points across that takes so many bytes at each try. */
const takeTries = (...megabytes: number[]) => {
  const write = jest.mocked(writeJpeg).mockReset();
  for (const [index, size] of megabytes.entries())
    write.mockResolvedValueOnce({
      uri: `file:///cache/try-${index}.jpg`,
      size: size * 1024 * 1024,
      width: 1000,
      height: 600,
    });
  return write.mock.calls;
};

test.each([
  { megabytes: [3], tries: [[100]] },
  { megabytes: [8, 4], tries: [[100], [100, 700]] },
  { megabytes: [40, 20, 9, 6], tries: [[100], [100, 700], [70, 1000], [70, 700]] },
])('a photo of $megabytes MB is written anew until it is small enough', async ({ megabytes, tries }) => {
  const calls = takeTries(...megabytes);
  const last = megabytes.length - 1;
  expect(await imageToBlob('content://photo')).toMatchObject({
    name: `try-${last}.jpg`,
    size: megabytes[last]! * 1024 * 1024,
  });
  expect(calls).toEqual(tries.map((settings) => ['content://photo', ...settings]));
});
