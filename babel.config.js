/**
 * Picks Babel's own plugins by NODE_ENV, also the cache key; other values get the preset alone.
 */
const OWN_PLUGINS = {
  production: ['./tools/direct-imports.cjs'],
  test: ['./tools/tested-imports.cjs'],
};

module.exports = (api) => {
  const purpose = api.cache.using(() => process.env.NODE_ENV);
  return {
    presets: ['babel-preset-expo'],
    plugins: OWN_PLUGINS[purpose] ?? [],
  };
};
