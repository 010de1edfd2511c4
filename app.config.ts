import type { ExpoConfig } from 'expo/config';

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
  web: { bundler: 'metro', output: 'single' },
};

export default config;
