const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const path = require('node:path');
const babelJest = require('babel-jest').default;

const transformer = babelJest.createTransformer({
  caller: { name: 'metro', bundler: 'metro', platform: 'android' },
});
const hash = (...parts) => createHash('sha1').update(parts.join('\0')).digest('hex');
const settings = hash(
  ...['package-lock.json', 'babel.config.js'].map((file) => readFileSync(`${__dirname}/../${file}`, 'utf8')),
);

// The key has no absolute path, so that a new clone can use the cache of an older one.
const getCacheKey = (source, file, { config, instrument }) =>
  hash(settings, path.relative(config.rootDir, file), instrument, source);

module.exports = Object.assign(transformer, { getCacheKey });
