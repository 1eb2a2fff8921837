const { readFileSync, renameSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const packages = path.join(__dirname, '../node_modules');

const patches = [
  {
    // A closed sheet stops listening to the size of the window. For a phone, for a browser and for tests.
    files: [
      '@gorhom/bottom-sheet/src/hooks/useAnimatedLayout.ts',
      '@gorhom/bottom-sheet/lib/module/hooks/useAnimatedLayout.js',
      '@gorhom/bottom-sheet/lib/commonjs/hooks/useAnimatedLayout.js',
    ],
    broken: /^( *)((?:_reactNative\.)?Dimensions\.addEventListener\(.*?^\1\}\);)/ms,
    replacement: '$1const subscription = $2\n$1return () => subscription.remove();',
    mended: 'return () => subscription.remove();',
  },
  {
    // What glides to its place on a phone gets there: of its steps only those of what is leaving are left out at the end.
    files: [
      'react-native-reanimated/Common/cpp/reanimated/LayoutAnimations/LayoutAnimationsProxy_Legacy.cpp',
    ],
    broken: '!layoutAnimationIt->second.opacity.has_value()',
    replacement: 'nodeForTag_.contains(tag) && nodeForTag_.at(tag)->isMutationNode()',
    mended: 'nodeForTag_.at(tag)->isMutationNode()',
  },
  {
    // At a sign-out, what web pages have kept on the phone goes with their cookies, as it does on other systems.
    files: [
      '@preeternal/react-native-cookie-manager/android/src/main/java/com/preeternal/reactnativecookiemanager/CookieManagerModule.kt',
    ],
    broken: 'clearAllCookies(promise, returnRemovalResult = false)',
    replacement: `com.facebook.react.bridge.UiThreadUtil.runOnUiThread {
      runCatching { android.webkit.WebStorage.getInstance().deleteAllData() }
    }
    $&`,
    mended: 'WebStorage.getInstance().deleteAllData()',
  },
];

/** Mends what the packages haven't mended yet. Once is enough; again does nothing. */
exports.patchPackages = () => {
  for (const { files, broken, replacement, mended } of patches)
    for (const file of files.map((name) => path.join(packages, name))) {
      const text = readFileSync(file, 'utf8');
      if (text.includes(mended)) continue;
      const patched = text.replace(broken, replacement);
      if (patched === text) throw new Error(`${file} has changed. Does it still need its patch?`);
      // Written anew, because some installers share one file among projects.
      const copy = `${file}.${process.pid}`;
      writeFileSync(copy, patched);
      renameSync(copy, file);
    }
};
