// What the outside services' packages need of the phone projects beyond what their own plugins write.
import { appendFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { withSentry } from '@sentry/react-native/expo.js';
import {
  AndroidConfig,
  IOSConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withAppDelegate,
  withDangerousMod,
  withGradleProperties,
  withInfoPlist,
  withMainActivity,
  withMainApplication,
  withPodfile,
  withXcodeProject,
} from 'expo/config-plugins';
import type { ExpoConfig } from 'expo/config';
import { replace, withLaunchCode } from './edits.ts';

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

/**
 * What Swift calls of packages whose own headers it can't read, as they name C++ or lie outside of a module. It only
 * needs to know the calls: the classes themselves are linked.
 */
const HEADER = `
#import <Foundation/Foundation.h>

@interface SingularBridge : NSObject
+ (void)startSessionWithLaunchOptions:(nullable NSDictionary *)options NS_SWIFT_NAME(start(_:));
+ (void)startSessionWithUserActivity:(nonnull NSUserActivity *)activity NS_SWIFT_NAME(follow(_:));
@end

@interface CleverTapReactManager : NSObject
+ (nullable instancetype)sharedInstance NS_SWIFT_NAME(shared());
- (void)applicationDidLaunchWithOptions:(nullable NSDictionary *)options NS_SWIFT_NAME(start(_:));
@end
`;

const withHeader = (config: ExpoConfig) =>
  withDangerousMod(config, [
    'ios',
    (mod) => {
      const { platformProjectRoot, projectName = '' } = mod.modRequest;
      appendFileSync(join(platformProjectRoot, projectName, `${projectName}-Bridging-Header.h`), HEADER);
      return mod;
    },
  ]);

const LAUNCHED = `    return super.application(application, didFinishLaunchingWithOptions: launchOptions)
  }
`;

const FOLLOW_LINK = `
  public override func application(
    _ application: UIApplication,
    continue userActivity: NSUserActivity,
    restorationHandler: @escaping ([UIUserActivityRestoring]?) -> Void
  ) -> Bool {
    SingularBridge.follow(userActivity)
    return super.application(application, continue: userActivity, restorationHandler: restorationHandler)
  }
`;

const ACTIVITY = 'class MainActivity : ReactActivity() {\n';

/** Tells the attribution service of the links that open the app, also while it runs. */
const withAttributionLinks = (config: ExpoConfig) =>
  withLaunchCode(
    withAppDelegate(
      withMainActivity(config, (mod) => {
        mod.modResults.contents = replace(
          mod.modResults.contents,
          ACTIVITY,
          `${ACTIVITY}  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    // The app may have been ended in the background: it then starts with this one.
    setIntent(intent)
    net.singular.react_native.SingularBridgeModule.onNewIntent(intent)
  }

`,
        );
        return mod;
      }),
      (mod) => {
        mod.modResults.contents = replace(mod.modResults.contents, LAUNCHED, LAUNCHED + FOLLOW_LINK);
        return mod;
      },
    ),
    [],
    ['SingularBridge.start(launchOptions)'],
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

const INSTALLED = '  post_install do |installer|\n';

/** Several services' packages include headers of others in their own, which Xcode refuses in a framework unless told. */
const ALLOW_INCLUDES = `    installer.pods_project.targets.each do |target|
      target.build_configurations.each do |configuration|
        configuration.build_settings['CLANG_ALLOW_NON_MODULAR_INCLUDES_IN_FRAMEWORK_MODULES'] = 'YES'
      end
    end

`;

/** The cloud services' packages are linked statically, as all others are, which Swift packages don't allow. */
const withStaticPods = (config: ExpoConfig) =>
  withPodfile(config, (mod) => {
    const podfile = replace(mod.modResults.contents, INSTALLED, INSTALLED + ALLOW_INCLUDES);
    mod.modResults.contents = `$RNFirebaseDisableSPM = true\n$RNFirebaseAsStaticFramework = true\n\n${podfile}`;
    return mod;
  });

const PUSH_COLOR = 'com.google.firebase.messaging.default_notification_color';

/** The cloud services' package brings a colour of its own for pushes, and Android builds no app with two. */
const withPushColor = (config: ExpoConfig) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const color = application['meta-data']?.find(({ $ }) => $['android:name'] === PUSH_COLOR);
    if (!color) throw new Error('The pushes have lost their colour.');
    Object.assign(color.$, { 'tools:replace': 'android:resource' });
    return mod;
  });

/**
 * Shows the service's pushes, which come as data only. Android hands pushes to one service only, the first in
 * order; the app itself hears of them in another way.
 */
const ENGAGEMENT_PUSHES = {
  $: {
    'android:name': 'com.clevertap.android.sdk.pushnotification.fcm.FcmMessageListenerService',
    'android:exported': 'false' as const,
  },
  'intent-filter': [
    {
      $: { 'android:priority': '1' } as AndroidConfig.Manifest.ManifestIntentFilter['$'],
      action: [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }],
    },
  ],
};

const withEngagementAccount = (config: ExpoConfig, account: Record<'ID' | 'TOKEN' | 'REGION', string>) =>
  withInfoPlist(
    withAndroidManifest(config, (mod) => {
      const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
      const add = AndroidConfig.Manifest.addMetaDataItemToMainApplication;
      add(application, 'CLEVERTAP_ACCOUNT_ID', account.ID);
      add(application, 'CLEVERTAP_TOKEN', account.TOKEN);
      add(application, 'CLEVERTAP_REGION', account.REGION);
      add(application, 'CLEVERTAP_NOTIFICATION_ICON', 'notification_icon');
      application.service = [...(application.service ?? []), ENGAGEMENT_PUSHES];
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
    ['CleverTapSDK'],
    ['CleverTap.autoIntegrate()', 'CleverTapReactManager.shared()?.start(launchOptions)'],
  );
};

/**
 * The support chat's package still names a service that has ended. Nothing uses it, and it brings classes that the app
 * has already, which no build allows.
 */
const withoutOldMessaging = (config: ExpoConfig) =>
  withAppBuildGradle(config, (mod) => {
    mod.modResults.contents += `
configurations.configureEach {
    exclude group: 'com.google.android.gms', module: 'play-services-gcm'
}
`;
    return mod;
  });

const CHAT_TEXTS = 'src/assets/support-chat/FCLocalizableVN.bundle';

/** The texts of the support chat's own screens. */
const withChatTexts = (config: ExpoConfig) =>
  withXcodeProject(config, (mod) => {
    const { projectRoot, platformProjectRoot } = mod.modRequest;
    IOSConfig.XcodeUtils.ensureGroupRecursively(mod.modResults, 'Resources');
    IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath: relative(platformProjectRoot, join(projectRoot, CHAT_TEXTS)),
      groupName: 'Resources',
      project: mod.modResults,
      isBuildFile: true,
    });
    return mod;
  });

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

export const withServices = (config: ExpoConfig, services: PhoneServices) =>
  [
    withEngagement,
    withCloudServices,
    withSourceMaps,
    withStaticPods,
    withHeader,
    withAttributionLinks,
    withPushColor,
    withoutOldMessaging,
    withChatTexts,
  ].reduce((done, withOne) => withOne(done, services), config);
