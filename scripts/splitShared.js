const { createHash } = require('node:crypto');

/**
 * `import('…')` fetches a bundle of its own, but what several of these share is one more bundle, which a page would load
 * before it draws anything. So the page gets a note in its place, which tells `import('…')` where it is. It is cut in two:
 * what the shop needs to start comes first, what only its lazy screens need comes after that.
 */
const SHOP = require.resolve('../src/navigation/start/startShop.ts');

/** The numbers of all modules that a file brings along. */
function findModules(file, graph, getNumber, found = new Set()) {
  const number = getNumber(file);
  if (found.has(number)) return found;
  found.add(number);
  for (const { absolutePath, data } of graph.dependencies.get(file)?.dependencies.values() ?? [])
    if (absolutePath && !data.data.asyncType) findModules(absolutePath, graph, getNumber, found);
  return found;
}

const link = (rel, { filename }) =>
  `document.head.append(Object.assign(document.createElement('link'), { rel: '${rel}', as: 'script', href: '/${filename}' }));\n`;

exports.splitShared = (serialize) => async (entry, before, graph, options) => {
  const output = await serialize(entry, before, graph, options);
  const scripts = output.artifacts?.filter(({ type }) => type === 'js') ?? [];
  const shared = scripts.find(({ filename }) => /\b__common-/.test(filename));
  const shop = scripts.find(({ metadata }) => metadata.isAsync && metadata.modulePaths.includes(SHOP));
  if (!shared || !shop) return output;

  const early = findModules(SHOP, graph, options.createModuleId);
  // Where a module is missing its lines stay, so that the one source map holds for both halves.
  const keep = (isEarly) =>
    shared.source
      .split(/^(?=__d\(|\/\/#)/m)
      .map((text) => {
        const [, number] = /\},(\d+),[[{].*[\]}]\);$/m.exec(text) ?? [];
        return !number || early.has(Number(number)) === isEarly ? text : text.replace(/[^\n]/g, '');
      })
      .join('');
  const create = (name, source, isAsync) => {
    const hash = createHash('md5').update(source).digest('hex');
    const filename = shared.filename.replace(/__common-\w+/, `${name}-${hash}`);
    return { ...shared, filename, source, metadata: { ...shared.metadata, isAsync } };
  };
  const tellOf = ({ filename }) => `sharedBundle = '/${filename}';\n`;

  const forScreens = create('__screens', keep(false), true);
  const forShop = create('__shop', keep(true) + tellOf(forScreens) + link('prefetch', forScreens), true);
  const note = create('__note', tellOf(forShop) + link('preload', forShop) + link('preload', shop), false);
  for (const { metadata } of scripts)
    metadata.requires = metadata.requires.map((name) => (name === shared.filename ? note.filename : name));
  const others = output.artifacts.filter((it) => it !== shared);
  return { ...output, artifacts: [...others, note, forShop, forScreens] };
};
