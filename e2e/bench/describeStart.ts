import { readFileSync } from 'node:fs';
import { SourceMap, type SourceMapPayload } from 'node:module';
import path from 'node:path';

interface Module {
  /** Relative to the project's folder, such as "/src/navigation/App.tsx". */
  file: string;
  bytes: number;
  imports: number[];
}

const SHOWN = 8;

/** Splits a bundle into its modules. Each module starts on a new line, and ends with its id and its imports. */
function readModules(folder: string, script: string): [id: number, module: Module][] {
  const code = readFileSync(path.join(folder, script), 'utf8');
  const [, mapFile = ''] = /^\/\/# sourceMappingURL=(.*)$/m.exec(code) ?? [];
  if (!mapFile) return [];
  const payload = JSON.parse(readFileSync(path.join(folder, mapFile), 'utf8')) as SourceMapPayload;
  const map = new SourceMap(payload);
  let nextLine = 0;
  return code.split(/^(?=__d\()/m).flatMap((text) => {
    const firstLine = nextLine;
    nextLine += text.split('\n').length - 1;
    const match = /(.*)\},(\d+),([[{].*[\]}])\);$/m.exec(text);
    if (!match) return [];
    const [, content = '', id = '', imports = ''] = match;
    const line = firstLine + text.slice(0, match.index).split('\n').length - 1;
    // The source map knows only the code before the end.
    const entry = map.findEntry(line, content.length - 2);
    const file = 'originalSource' in entry ? entry.originalSource : undefined;
    const numbers = Object.values(JSON.parse(imports) as object).filter((value) => typeof value === 'number');
    return [[Number(id), { file: file ?? '', bytes: text.length, imports: numbers }]];
  });
}

/** For each module, the file in `src/` that imports it, on the shortest path from the app's first module. */
function findReasons(modules: Map<number, Module>): Map<number, string> {
  const reasons = new Map([[0, '']]);
  // The loop also visits the entries that it adds.
  for (const [id, reason] of reasons) {
    const { file = '', imports = [] } = modules.get(id) ?? {};
    const isOwn = file.startsWith('/src/');
    for (const next of imports) if (!reasons.has(next)) reasons.set(next, isOwn ? file : reason);
  }
  return reasons;
}

const toKB = (bytes: number) => `${Math.round(bytes / 1000)} KB`.padStart(8);

function list(modules: [id: number, module: Module][], reasons: Map<number, string>) {
  const parts = new Map<string, { bytes: number; reason?: string }>();
  for (const [id, { file, bytes }] of modules) {
    const name = /.*\/node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(file)?.[1] ?? 'our own code';
    const part = parts.get(name) ?? { bytes: 0, reason: reasons.get(id) };
    parts.set(name, { ...part, bytes: part.bytes + bytes });
  }
  const sorted = [...parts].sort(([, a], [, b]) => b.bytes - a.bytes);
  const sum = (list: typeof sorted) => list.reduce((total, [, { bytes }]) => total + bytes, 0);
  return [
    `${toKB(sum(sorted))} in all`,
    ...sorted
      .slice(0, SHOWN)
      .map(
        ([name, { bytes, reason }]) => `${toKB(bytes)} ${name}${reason ? `, for ${reason.slice(1)}` : ''}`,
      ),
    `${toKB(sum(sorted.slice(SHOWN)))} in ${sorted.length - SHOWN} smaller packages`,
  ];
}

/**
 * Lists the scripts that the start loads, by package, and which file needs them. The page must be built with source
 * maps.
 */
export function describeStart(folder: string): string {
  const page = readFileSync(path.join(folder, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/src="(\/_expo\/[^"]+)"/g)].map(([, script = '']) => script);
  const modules = scripts.flatMap((script) => readModules(folder, script));
  return ['Scripts of the start:', ...list(modules, findReasons(new Map(modules)))].join('\n');
}
