import { writeJpeg } from '@/platform/photos';
import { imageToBlob } from './imageToBlob';

jest.mock('@/platform/photos', () => ({ writeJpeg: jest.fn() }));

/** `writeJpeg` returns a picture that is 1000 pixels wide, with one of these sizes at each attempt. */
const mockAttempts = (...megabytes: number[]) => {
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
  { megabytes: [3], attempts: [[100]] },
  { megabytes: [8, 4], attempts: [[100], [100, 700]] },
  { megabytes: [40, 20, 9, 6], attempts: [[100], [100, 700], [70, 1000], [70, 700]] },
])('a photo of $megabytes MB is compressed until it is small enough', async ({ megabytes, attempts }) => {
  const calls = mockAttempts(...megabytes);
  const last = megabytes.length - 1;
  expect(await imageToBlob('content://photo')).toMatchObject({
    name: `try-${last}.jpg`,
    size: megabytes[last]! * 1024 * 1024,
  });
  expect(calls).toEqual(attempts.map((settings) => ['content://photo', ...settings]));
});
