import { readdirSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { developmentSettings } from './src/core/config/development.ts';

// Each build setting that the environment gives goes into the build.
const settings = Object.fromEntries(
  Object.keys(developmentSettings(''))
    .filter((name) => process.env[name] !== undefined)
    .map((name) => [name, process.env[name]]),
);

const fontFolder = './src/assets/fonts';
const fonts = readdirSync(fontFolder)
  .filter((file) => file.endsWith('.ttf'))
  .map((file) => `${fontFolder}/${file}`);

const config: ExpoConfig = {
  name: 'tamberlow',
  slug: 'tamberlow',
  version: '1.0.0',
  scheme: ['tamberlow', 'tamberlowv2'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: 'vn.tamberlow.app', supportsTablet: false },
  android: { package: 'vn.tamberlow.app' },
  extra: { settings },
  plugins: [['expo-font', { fonts }]],
  web: { bundler: 'metro', output: 'single' },
};

export default config;
