import { withAppBuildGradle, withInfoPlist } from 'expo/config-plugins';
import type { ExpoConfig } from 'expo/config';
import { replace } from './edits.ts';

const KEYSTORE = [
  'ANDROID_KEYSTORE',
  'ANDROID_KEYSTORE_PASSWORD',
  'ANDROID_KEY_ALIAS',
  'ANDROID_KEY_PASSWORD',
];

const demand = (names: string[]) => {
  const missing = names.filter((name) => !process.env[name]);
  if (missing.length > 0)
    throw new Error(`Set these environment variables for a release: ${missing.join(', ')}`);
};

/** The key's passwords stand in no file: Gradle reads them when it signs. */
const SIGNING = `
def signingValue(String name) {
    def value = System.getenv(name)
    if (!value) throw new GradleException("Set $name: releases are signed with it.")
    return value
}

android {
    signingConfigs {
        release {
            storeFile new File(projectRoot).toPath().resolve(signingValue('ANDROID_KEYSTORE')).toFile()
            storePassword signingValue('ANDROID_KEYSTORE_PASSWORD')
            keyAlias signingValue('ANDROID_KEY_ALIAS')
            keyPassword signingValue('ANDROID_KEY_PASSWORD')
        }
    }
`;

const DEBUG_SIGNING = `            // see https://reactnative.dev/docs/signed-apk-android.
            signingConfig signingConfigs.debug`;

/** Whether the app's encryption needs papers for its export, as the company has declared it to Apple. */
const usesOwnEncryption = (declared?: string) => {
  if (declared !== 'exempt' && declared !== 'declared')
    throw new Error('APPLE_ENCRYPTION must be "exempt", or "declared" when its export has papers.');
  return declared === 'declared';
};

/** What stores take: signed with our own keys, and each with a number of its own. */
export const withRelease = (config: ExpoConfig) =>
  withInfoPlist(
    withAppBuildGradle(config, (mod) => {
      demand(['BUILD_NUMBER', ...KEYSTORE]);
      mod.modResults.contents = replace(
        replace(mod.modResults.contents, '\nandroid {\n', SIGNING),
        DEBUG_SIGNING,
        DEBUG_SIGNING.replace('signingConfigs.debug', 'signingConfigs.release'),
      );
      return mod;
    }),
    (mod) => {
      demand(['BUILD_NUMBER', 'APPLE_TEAM_ID', 'APPLE_ENCRYPTION']);
      // Else each upload waits until somebody has answered this in the store.
      mod.modResults.ITSAppUsesNonExemptEncryption = usesOwnEncryption(process.env.APPLE_ENCRYPTION);
      return mod;
    },
  );
