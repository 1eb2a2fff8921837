import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** The names that a file exports, types aside. */
function getExports(file: string) {
  const text = readFileSync(file, 'utf8');
  const declared = text.matchAll(/^export (?:default |async |const |let |function |class |enum )+(\w+)/gm);
  const listed = text.matchAll(/^export (\*.*|\{[^}]*\})/gm);
  return [...declared, ...listed]
    .flatMap(([, names = '']) => names.split(/[{},]/))
    .map((name) => name.replace(/^.* as /, '').trim())
    .filter((name) => name && !name.startsWith('type '))
    .toSorted();
}

/**
 * What is wrong with the twins below a folder. With another file ending than its phone's half, a browser's half is
 * passed over without a word; with other exports, one of the two platforms gets undefined.
 */
const findFaults = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.web\.tsx?$/.test(file))
    .flatMap((file) => {
      const web = join(folder, file);
      const phone = web.replace('.web.', '.');
      if (!existsSync(phone)) return [`${file} has no twin with the same ending`];
      const [here, there] = [getExports(web).join(), getExports(phone).join()];
      return here === there ? [] : [`${file} exports ${here}, its twin ${there}`];
    })
    .toSorted();

test('both halves of each facility have the same ending and the same exports', () => {
  expect(findFaults(join(__dirname, '../src'))).toEqual([]);
  expect(findFaults(join(__dirname, 'samples/platform'))).toEqual([
    'missing-export/index.web.ts exports greet, its twin greet,leave',
    'other-ending/index.web.tsx has no twin with the same ending',
  ]);
});
