module.exports = (api) => {
  const ships = api.cache.using(() => process.env.NODE_ENV === 'production');
  return {
    presets: ['babel-preset-expo'],
    plugins: ['./tools/plain-exports.cjs', ...(ships ? ['./tools/direct-imports.cjs'] : [])],
  };
};
