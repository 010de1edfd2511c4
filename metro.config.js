const { getDefaultConfig } = require('expo/metro-config');
const { resolveRequest } = require('./tools/direct-imports.cjs');

const config = getDefaultConfig(__dirname);
config.resolver.resolveRequest = resolveRequest;
// What looks for faces comes as files of its own.
config.resolver.assetExts.push('bin', 'wasm');

module.exports = config;
