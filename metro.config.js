const http = require('node:http');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Modules run at their first use, not all at the start.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

config.resolver.assetExts.push('woff2', 'wasm');

// Several screens share most of the web code in a common script, and Expo would load it with the page. The first
// screen doesn't need it, so the page only has its address in a `meta` tag, and the first `import()` loads it.
config.transformer.asyncRequireModulePath = require.resolve('./src/platform/lazy-import/lazyImport.js');
const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = async (...input) => {
  const output = await serialize(...input);
  const shared = output.artifacts?.find(({ filename }) => /__common-\w+\.js$/.test(filename));
  if (!shared) return output;
  shared.metadata.isAsync = true;
  const name = `<meta name="shared-code" content="/${shared.filename}" />`;
  const tag = { type: 'css-external', filename: 'shared-code', metadata: {}, source: name };
  return { ...output, artifacts: [...output.artifacts, tag] };
};

// Another entry file than the app's: the gallery of components, or the bare page for the benchmark.
const entry = process.env.GALLERY ? './src/Gallery.tsx' : process.env.ENTRY;
if (entry)
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === './index.ts' ? entry : name, platform);

// During development, Metro serves the pages and forwards all other requests to the local back end.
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
