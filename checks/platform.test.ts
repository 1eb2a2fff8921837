import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** The names that a file exports, without types. */
function getExports(file: string) {
  const text = readFileSync(file, 'utf8');
  const declared = text.matchAll(/^export (?:default |async |const |let |function |class |enum )+(\w+)/gm);
  const exports = text.matchAll(/^export (\*.*|\{[^}]*\})/gm);
  return [...declared, ...exports]
    .flatMap(([, names = '']) => names.split(/[{},]/))
    .map((name) => name.replace(/^.* as /, '').trim())
    .filter((name) => name && !name.startsWith('type '))
    .toSorted();
}

/**
 * The errors in pairs of `.web` and phone files. With different file extensions, the bundler ignores the `.web` file.
 * With different exports, one platform gets undefined.
 */
const findErrors = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.web\.tsx?$/.test(file))
    .flatMap((file) => {
      const web = join(folder, file);
      const phone = web.replace('.web.', '.');
      if (!existsSync(phone)) return [`${file} has no twin with the same ending`];
      const [webExports, phoneExports] = [getExports(web).join(), getExports(phone).join()];
      return webExports === phoneExports ? [] : [`${file} exports ${webExports}, its twin ${phoneExports}`];
    })
    .toSorted();

test('each .web file has a phone file with the same extension and the same exports', () => {
  expect(findErrors(join(__dirname, '../src'))).toEqual([]);
  expect(findErrors(join(__dirname, 'samples/platform'))).toEqual([
    'missing-export/index.web.ts exports greet, its twin greet,leave',
    'other-ending/index.web.tsx has no twin with the same ending',
  ]);
});
