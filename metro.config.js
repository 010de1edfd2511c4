const { unstableBeforeAssetSerializationDebugIdPlugin } = require('@sentry/react-native/metro');
const { globSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const browserScripts = require('./tools/browser-scripts.cjs');
const { readVersion, resolveRequest } = require('./tools/direct-imports.cjs');

/** An id in the phones' bundles and in their source maps, by which crash reports find the map. */
const withMapId = (bundle) =>
  bundle.graph.transformOptions.platform === 'web'
    ? bundle.premodules
    : unstableBeforeAssetSerializationDebugIdPlugin(bundle);

const config = getDefaultConfig(__dirname, { unstable_beforeAssetSerializationPlugins: [withMapId] });
config.resolver.resolveRequest = resolveRequest;
config.cacheVersion = readVersion();
// What looks for faces comes as files of its own.
config.resolver.assetExts.push('bin', 'wasm');
// In a browser that ships a module runs when it is first used: the start does without a third of what it could reach.
// A feature comes when it is wanted, and runs as soon as it is there; so do the tabs, while the customer types the PIN.
const wanted = globSync(
  [
    'src/apps/!(account)/**/*.{ts,tsx}',
    'node_modules/@react-navigation/{bottom-tabs,elements}/lib/module/**/*.js',
  ],
  { cwd: __dirname },
);
const blockList = Object.fromEntries(wanted.map((file) => [join(__dirname, file), true]));
config.transformer.getTransformOptions = async (_entries, { dev, platform }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: platform === 'web' && !dev && { blockList } },
});
config.serializer.customSerializer = browserScripts(config.serializer.customSerializer);

module.exports = config;
