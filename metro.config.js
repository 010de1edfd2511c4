const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Built files hold what the kit's surface said when they were built (tools/direct-imports.cjs).
const surface = readFileSync(`${__dirname}/src/libs/ui/index.ts`);
config.cacheVersion = createHash('sha256').update(surface).digest('hex');

module.exports = config;
