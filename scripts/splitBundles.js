const { createHash } = require('node:crypto');
const path = require('node:path');

/**
 * A page shows Home as soon as its first script has run. So that one holds what Home shows, and the rest of the start
 * comes in a second one. The rest begins with these files: whoever runs one of them has waited for `loadShop`.
 */
const REST = ['navigation/start/startShop.ts', 'design-system/loader/Loader.tsx'].map((file) =>
  path.join(__dirname, '../src', file),
);

/** The numbers of all modules that a file brings along, up to the rest. */
function findModules(file, graph, getNumber, found = new Set()) {
  const number = getNumber(file);
  if (found.has(number) || REST.includes(file)) return found;
  found.add(number);
  for (const { absolutePath, data } of graph.dependencies.get(file)?.dependencies.values() ?? [])
    if (absolutePath && !data.data.asyncType) findModules(absolutePath, graph, getNumber, found);
  return found;
}

/** Lets the page fetch a script that it will need. */
const fetchEarly = (filename) =>
  `document.head.append(Object.assign(document.createElement('link'), { rel: 'prefetch', href: '/${filename}' }));\n`;

function splitStart(start, homeModules) {
  const create = (name, source, isAsync) => {
    const hash = createHash('md5').update(source).digest('hex');
    const filename = start.filename.replace(/[^/]+$/, `${name}-${hash}.js`);
    return { ...start, filename, source, metadata: { ...start.metadata, isAsync } };
  };

  const home = [];
  const shop = [];
  for (const part of start.source.split(/^(?=__d\(|__r\(|\/\/#)/m)) {
    const [, number] = /\},(\d+),[[{].*[\]}]\);$/m.exec(part) ?? [];
    // The lines of what is missing stay, so that the one source map holds for both scripts.
    const gap = part.replace(/[^\n]/g, '');
    const isRun = part.startsWith('__r(');
    home.push(!number || homeModules.has(Number(number)) ? part : gap);
    shop.push(isRun || homeModules.has(Number(number)) ? gap : part);
  }

  const second = create('shop', shop.join(''), true);
  const announcement = `shopBundle = '/${second.filename}';\n${fetchEarly(second.filename)}`;
  const first = create('home', home.join('').replace(/^(?=__r\()/m, announcement), false);
  return [first, second];
}

/**
 * `import('…')` fetches a bundle of its own, but what several of these share is one more bundle, and a page would load it
 * before it draws anything. So the page gets a note in its place, which tells `import('…')` where it is.
 */
function splitShared(shared) {
  const filename = shared.filename.replace('__common', '__shared');
  const note = `sharedBundle = '/${filename}';
addEventListener('load', () => {
  ${fetchEarly(filename)}});
`;
  return [
    { ...shared, source: note },
    { ...shared, filename, metadata: { ...shared.metadata, isAsync: true } },
  ];
}

exports.splitBundles = (serialize) => async (entry, before, graph, options) => {
  const output = await serialize(entry, before, graph, options);
  const isPage =
    graph.transformOptions.platform === 'web' && REST.every((file) => graph.dependencies.has(file));
  if (!isPage || !output.artifacts) return output;

  const homeModules = findModules(entry, graph, options.createModuleId);
  const artifacts = output.artifacts.flatMap((it) => {
    if (it.type !== 'js') return [it];
    if (/\b__common-/.test(it.filename)) return splitShared(it);
    const isStart = !it.metadata.isAsync && it.metadata.modulePaths.includes(entry);
    return isStart ? splitStart(it, homeModules) : [it];
  });
  return { ...output, artifacts };
};
