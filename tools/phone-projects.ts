// What the generated phone projects need beyond what the packages' own plugins write.
import { withSentry } from '@sentry/react-native/expo.js';
import {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withGradleProperties,
  withInfoPlist,
  withMainActivity,
  withMainApplication,
  withPodfile,
} from 'expo/config-plugins';
import type { ExpoConfig } from 'expo/config';

export type PhoneServices = {
  /** Path of the cloud services' file for Android. */
  googleServicesJson?: string;
  /** Path of their file for iOS. */
  googleServiceInfoPlist?: string;
  /** The reversed iOS client id of Google sign-in: "com.googleusercontent.apps." and the id. */
  googleIosUrlScheme?: string;
  clevertapAccountId?: string;
  clevertapToken?: string;
  clevertapRegion?: string;
  /** The crash reports' account. Its key, `SENTRY_AUTH_TOKEN`, is only read when the app is built. */
  crashReportOrganization?: string;
  crashReportProject?: string;
  hasCrashReportKey: boolean;
};

/** Replaces a text that the generated file must hold: a template that changed must not pass unseen. */
const replace = (contents: string, found: string, by: string) => {
  if (!contents.includes(found)) throw new Error(`The generated project no longer holds "${found}".`);
  return contents.replace(found, by);
};

const LAUNCH = '    let delegate = ReactNativeDelegate()\n';

/** Code that runs first when the iOS app starts. */
const withLaunchCode = (config: ExpoConfig, imports: string[], code: string[]) =>
  withAppDelegate(config, (mod) => {
    const withImports = replace(
      mod.modResults.contents,
      'import React\n',
      ['import React', ...imports.map((name) => `import ${name}`), ''].join('\n'),
    );
    const lines = code.map((line) => `    ${line}\n`).join('');
    mod.modResults.contents = replace(withImports, LAUNCH, lines + LAUNCH);
    return mod;
  });

/** The phone projects start the component that the entry registers under this name. */
const withAppName = (config: ExpoConfig, name: string) =>
  withAppDelegate(
    withMainActivity(config, (mod) => {
      mod.modResults.contents = replace(
        mod.modResults.contents,
        'getMainComponentName(): String = "main"',
        `getMainComponentName(): String = "${name}"`,
      );
      return mod;
    }),
    (mod) => {
      mod.modResults.contents = replace(
        mod.modResults.contents,
        '  var window: UIWindow?\n',
        `  var window: UIWindow?\n  var reactNativeFactoryModuleName: String { "${name}" }\n`,
      );
      return mod;
    },
  );

/** The cloud documents, push, analytics and Google sign-in, when the build has their files. */
const withCloudServices = (config: ExpoConfig, services: PhoneServices) => {
  const plugins = [...(config.plugins ?? [])];
  if (services.googleIosUrlScheme) {
    plugins.push([
      '@react-native-google-signin/google-signin',
      { iosUrlScheme: services.googleIosUrlScheme },
    ]);
  }
  if (!services.googleServicesJson || !services.googleServiceInfoPlist) return { ...config, plugins };
  return withLaunchCode({ ...config, plugins }, ['FirebaseCore'], ['FirebaseApp.configure()']);
};

/** The cloud services' packages are linked statically, as all others are, which Swift packages don't allow. */
const withStaticPods = (config: ExpoConfig) =>
  withPodfile(config, (mod) => {
    mod.modResults.contents = `$RNFirebaseDisableSPM = true\n$RNFirebaseAsStaticFramework = true\n\n${mod.modResults.contents}`;
    return mod;
  });

const withEngagementAccount = (config: ExpoConfig, account: Record<'ID' | 'TOKEN' | 'REGION', string>) =>
  withInfoPlist(
    withAndroidManifest(config, (mod) => {
      const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
      const add = AndroidConfig.Manifest.addMetaDataItemToMainApplication;
      add(application, 'CLEVERTAP_ACCOUNT_ID', account.ID);
      add(application, 'CLEVERTAP_TOKEN', account.TOKEN);
      add(application, 'CLEVERTAP_REGION', account.REGION);
      return mod;
    }),
    (mod) => {
      mod.modResults.CleverTapAccountID = account.ID;
      mod.modResults.CleverTapToken = account.TOKEN;
      mod.modResults.CleverTapRegion = account.REGION;
      return mod;
    },
  );

const withEngagementStart = (config: ExpoConfig) =>
  withMainApplication(config, (mod) => {
    mod.modResults.contents = replace(
      mod.modResults.contents,
      '    super.onCreate()\n',
      [
        '    com.clevertap.android.sdk.ActivityLifecycleCallback.register(this)',
        '    com.clevertap.react.CleverTapRnAPI.initReactNativeIntegration(this)',
        '    super.onCreate()\n',
      ].join('\n'),
    );
    return mod;
  });

/** The engagement service, when the build has an account of it. */
const withEngagement = (config: ExpoConfig, services: PhoneServices) => {
  const { clevertapAccountId: ID, clevertapToken: TOKEN, clevertapRegion: REGION = '' } = services;
  if (!ID || !TOKEN) return config;
  return withLaunchCode(
    withEngagementStart(withEngagementAccount(config, { ID, TOKEN, REGION })),
    ['CleverTapSDK', 'CleverTapReact'],
    [
      'CleverTap.autoIntegrate()',
      'CleverTapReactManager.sharedInstance()?.applicationDidLaunch(options: launchOptions)',
    ],
  );
};

const withoutSourceMaps = (config: ExpoConfig) =>
  withGradleProperties(config, (mod) => {
    console.warn('Without SENTRY_AUTH_TOKEN no source maps are uploaded: crash reports will name no files.');
    return mod;
  });

/** Release builds send their source maps to the crash-report service. */
const withSourceMaps = (config: ExpoConfig, services: PhoneServices) =>
  services.hasCrashReportKey
    ? withSentry(config, {
        organization: services.crashReportOrganization,
        project: services.crashReportProject,
      })
    : withoutSourceMaps(config);

/** Android keeps a picture of the app for its list of recent apps; from version 13 on it can be told not to. */
const withoutRecentsPicture = (config: ExpoConfig) =>
  withMainActivity(config, (mod) => {
    mod.modResults.contents = replace(
      mod.modResults.contents,
      '    super.onCreate(null)\n',
      [
        '    super.onCreate(null)',
        '    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)\n',
      ].join('\n'),
    );
    return mod;
  });

export const withPhoneProjects = (config: ExpoConfig, appName: string, services: PhoneServices) => {
  const withServices = [withEngagement, withCloudServices, withSourceMaps].reduce(
    (done, withOne) => withOne(done, services),
    config,
  );
  return withoutRecentsPicture(withStaticPods(withAppName(withServices, appName)));
};
