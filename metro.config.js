const { getDefaultConfig } = require('expo/metro-config');
const directImports = require('./tools/direct-imports.cjs');

const config = getDefaultConfig(__dirname);

if (process.env.NODE_ENV === 'production') config.cacheVersion = directImports.version();

module.exports = config;
