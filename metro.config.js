const { getDefaultConfig } = require('expo/metro-config');
const browserScripts = require('./tools/browser-scripts.cjs');
const { resolveRequest } = require('./tools/direct-imports.cjs');

const config = getDefaultConfig(__dirname);
config.resolver.resolveRequest = resolveRequest;
// What looks for faces comes as files of its own.
config.resolver.assetExts.push('bin', 'wasm');
config.serializer.customSerializer = browserScripts(config.serializer.customSerializer);

module.exports = config;
