const { readFileSync, renameSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const sheets = path.join(__dirname, '../node_modules/@gorhom/bottom-sheet');
/** For a phone, for a browser and for tests. */
const files = [
  'src/hooks/useAnimatedLayout.ts',
  'lib/module/hooks/useAnimatedLayout.js',
  'lib/commonjs/hooks/useAnimatedLayout.js',
];

const mended = 'return () => subscription.remove();';
const listener = /^( *)((?:_reactNative\.)?Dimensions\.addEventListener\(.*?^\1\}\);)/ms;

/** Lets a closed sheet stop listening to the size of the window. Once is enough; again does nothing. */
exports.patchPackages = () => {
  for (const file of files.map((name) => path.join(sheets, name))) {
    const text = readFileSync(file, 'utf8');
    if (text.includes(mended)) continue;
    if (!listener.test(text)) throw new Error(`${file} has changed. Does it still need its patch?`);
    // Written anew, because some installers share one file among projects.
    const copy = `${file}.${process.pid}`;
    writeFileSync(copy, text.replace(listener, `$1const subscription = $2\n$1${mended}`));
    renameSync(copy, file);
  }
};
