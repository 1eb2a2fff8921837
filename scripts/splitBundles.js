const { createHash } = require('node:crypto');
const path = require('node:path');

/**
 * A page shows Home as soon as its first script has run. So that one holds what Home shows, and the rest of the start
 * comes in a second one, with whatever only these files bring along. Nothing may run them before `loadShop` has ended:
 * the first picture of Home has no busy button, so that needs no loader.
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

/** Lets the page fetch a script before it is needed. */
const fetchEarly = ({ filename }) =>
  `document.head.append(Object.assign(document.createElement('link'), { rel: 'prefetch', href: '/${filename}' }));\n`;

/** Each under the hash of its own content: browsers keep them for ever. */
function split(start, homeModules, shared) {
  const create = (name, source, isAsync) => {
    const hash = createHash('md5').update(source).digest('hex');
    const filename = start.filename.replace(/[^/]+$/, `${name}-${hash}.js`);
    return { ...start, filename, source, metadata: { ...start.metadata, isAsync } };
  };

  const home = [];
  const shop = [];
  for (const part of start.source.split(/^(?=__d\(|__r\(|\/\/#)/m)) {
    const [, number] = /.*\},(\d+),[[{].*[\]}]\);$/m.exec(part) ?? [];
    const isRun = part.startsWith('__r(');
    // The lines of what is missing stay, so that the one source map holds for both scripts.
    const gap = part.replace(/[^\n]/g, '');
    home.push(!number || homeModules.has(Number(number)) ? part : gap);
    shop.push(isRun || homeModules.has(Number(number)) ? gap : part);
  }

  const second = create('shop', shop.join('') + fetchEarly(shared), true);
  const announcement = `sharedBundle = '/${shared.filename}';
shopBundle = '/${second.filename}';
${fetchEarly(second)}`;
  return [create('home', home.join('').replace(/^(?=__r\()/m, announcement), false), second];
}

exports.splitBundles = (serialize) => async (entry, before, graph, options) => {
  const output = await serialize(entry, before, graph, options);
  const scripts = output.artifacts?.filter(({ type }) => type === 'js') ?? [];
  const start = scripts.find(({ metadata }) => !metadata.isAsync && metadata.modulePaths.includes(entry));
  // `import('…')` fetches a bundle of its own, but what several of these share is one more. A page would load it before it
  // draws anything. Here the first `import('…')` does.
  const shared = scripts.find(({ filename }) => /\b__common-/.test(filename));
  if (!start || !shared || !REST.every((file) => graph.dependencies.has(file))) return output;

  shared.metadata.isAsync = true;
  for (const { metadata } of scripts)
    metadata.requires = metadata.requires.filter((name) => name !== shared.filename);
  const homeModules = findModules(entry, graph, options.createModuleId);
  const others = output.artifacts.filter((it) => it !== start);
  return { ...output, artifacts: [...others, ...split(start, homeModules, shared)] };
};
