const http = require('node:http');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Modules run when they are first used, not all at the start.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// What the lazy screens share is one bundle, and a page would load it at the start, though no first screen needs it. So
// the page gets a note in its place, which tells `import('…')` where the bundle is, and fetches it when there is time.
config.transformer.asyncRequireModulePath = require.resolve('./src/platform/bundles/importAfterShared.js');
const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = async (...input) => {
  const output = await serialize(...input);
  const note = output.artifacts?.find(({ type, filename }) => type === 'js' && /\b__common-/.test(filename));
  if (!note) return output;
  const filename = note.filename.replace('__common', '__shared');
  const shared = { ...note, filename, metadata: { ...note.metadata, isAsync: true } };
  note.source = `sharedBundle = '/${filename}';
addEventListener('load', () => {
  document.head.append(Object.assign(document.createElement('link'), { rel: 'prefetch', href: sharedBundle }));
});
`;
  return { ...output, artifacts: [...output.artifacts, shared] };
};

// Another start than the app's: the gallery of components, or the bare page that the bench compares with.
const entry = process.env.GALLERY ? './src/Gallery.tsx' : process.env.ENTRY;
if (entry)
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === './index.ts' ? entry : name, platform);

// While developing, Metro serves the pages and the local back end answers everything else from the same address.
const port = Number(process.env.PORT ?? 4000);
const backEndPaths = /^\/(environment\.js|ecomm|external|api|images|robots\.txt|__control)/;
config.server.enhanceMiddleware = (metro) => (request, response, next) => {
  if (!backEndPaths.test(request.url)) return metro(request, response, next);
  const { url: path, method, headers } = request;
  const answer = http.request({ port, path, method, headers }, (from) => {
    response.writeHead(from.statusCode, from.headers);
    from.pipe(response);
  });
  answer.on('error', next);
  request.pipe(answer);
};

module.exports = config;
