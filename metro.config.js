const { getDefaultConfig } = require('expo/metro-config');
const { resolveRequest } = require('./tools/direct-imports.cjs');

const config = getDefaultConfig(__dirname);
config.resolver.resolveRequest = resolveRequest;

module.exports = config;
