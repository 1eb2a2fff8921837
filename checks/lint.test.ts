/*
 * Runs oxlint on the folder of samples and compares its findings with a fixed list of files and
 * rules. The comparison is exact: a rule that is off makes its file disappear from the result, and
 * a finding in any other sample adds one.
 */
import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

const samples = join(__dirname, 'samples');

interface Report {
  diagnostics: { filename: string; code: string }[];
}

/** Lints sample files that each break a rule. Otherwise, nobody would notice a rule that is off. */
function lint(): Record<string, string> {
  const bin = join(__dirname, '../node_modules/.bin/oxlint');
  const args = ['-c', join(samples, 'oxlint.config.mjs'), '--type-aware', '--format', 'json', samples];
  let output: string;
  try {
    // With `pipe`, the linter's error stream stays out of the test's own output.
    output = execFileSync(bin, args, { encoding: 'utf8', stdio: 'pipe' });
  } catch (failure) {
    // `execFileSync` throws if the linter exits with a failure code, and the report is then on the
    // error.
    output = (failure as { stdout: string }).stdout;
  }
  const { diagnostics } = JSON.parse(output) as Report;
  // Turns `import(no-cycle)` into `no-cycle` and cuts the path after `samples/`. A file with
  // several findings keeps only the last one.
  return Object.fromEntries(
    diagnostics.map(({ filename, code }) => [
      filename.replace(/.*samples\//, ''),
      code.replace(/.*\(|\)/g, ''),
    ]),
  );
}

test('each rule reports its sample', () => {
  // `backend/usesTypesOnly.ts` is not in the list, because importing only types must stay allowed.
  expect(lint()).toEqual({
    'backend/usesApp.ts': 'no-restricted-imports',
    'e2e/usesApp.ts': 'no-restricted-imports',
    'src/analytics/usesScreen.ts': 'no-restricted-imports',
    'src/components/usesFeature.ts': 'no-restricted-imports',
    'src/core/anyType.ts': 'no-explicit-any',
    'src/core/cycleA.ts': 'no-cycle',
    'src/core/cycleB.ts': 'no-cycle',
    'src/core/newJavaScript.ts': 'no-restricted-properties',
    'src/core/usesFeatureApi.ts': 'no-restricted-imports',
    'src/core/usesNavigation.ts': 'no-restricted-imports',
    'src/design-system/usesCore.ts': 'no-restricted-imports',
    'src/features/home/api/usesHttpClient.ts': 'no-restricted-imports',
    'src/features/home/components/usesOtherScreenByPath.ts': 'no-restricted-imports',
    'src/features/home/screens/conditionalHook.ts': 'rules-of-hooks',
    'src/features/home/screens/forgottenDependency.ts': 'exhaustive-deps',
    'src/features/home/screens/forgottenPromise.ts': 'no-floating-promises',
    'src/features/home/screens/usesOtherScreen.ts': 'no-restricted-imports',
    'src/features/home/state/extendsDayjs.ts': 'no-restricted-imports',
    'src/features/home/state/usesOwnFileFromAfar.ts': 'no-restricted-imports',
    'src/navigation/usesBrokenFacility.ts': 'no-restricted-imports',
    'src/platform/x/usesCore.ts': 'no-restricted-imports',
  });
});
