/*
 * Puts together the Expo configuration from constants, files on disk and environment variables.
 * The checks run while the module is evaluated, so a production build without its settings, or a
 * bad build number, stops before any configuration exists. From there values take two ways: what
 * the app itself reads goes into `extra.settings`, and what the phone projects need goes through
 * `services` to `withPhoneProjects`. The questions for permissions are used twice, by the plugins
 * and by `locales`, and so come from one table. For production the result passes through
 * `withRelease` last.
 */
import { readdirSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { appName } from './src/core/config/appName.ts';
import { developmentSettings } from './src/core/config/development.ts';
import { withPhoneProjects, withRelease, type PhoneServices } from './tools/phone-projects/index.ts';
import { privacyManifests } from './tools/phone-projects/privacy.ts';

/** What a build for customers may leave out: the app has a value of its own for each. */
const OPTIONAL = [
  'CRASH_REPORT_STAGING_ADDRESS',
  'REQUEST_TIMEOUT',
  'RN_PRELIVE_FLAG',
  'SOCKET_TIMEOUT',
  'ZLP_APP_REQUEST_TIMEOUT',
];

const { env } = process;
/**
 * The keys of this record decide which environment variables become settings of the app. A name
 * added there is therefore also demanded of a production build, unless it stands in OPTIONAL. Of
 * the values, this module reads only that of DYNAMIC_LINK_DOMAIN.
 */
const defaults: Record<string, string> = developmentSettings('');
const settingNames = Object.keys(defaults);

/** What only the generated phone projects need. Without them those services stay off. */
const services: PhoneServices = {
  googleServicesJson: env.GOOGLE_SERVICES_JSON,
  googleServiceInfoPlist: env.GOOGLE_SERVICE_INFO_PLIST,
  googleIosUrlScheme: env.GOOGLE_IOS_URL_SCHEME,
  clevertapAccountId: env.CLEVERTAP_ACCOUNT_ID,
  clevertapToken: env.CLEVERTAP_TOKEN,
  clevertapRegion: env.CLEVERTAP_REGION,
  crashReportOrganization: env.SENTRY_ORG,
  crashReportProject: env.SENTRY_PROJECT,
  hasCrashReportKey: !!env.SENTRY_AUTH_TOKEN,
};

/** Services that a build for customers must have. */
const SERVICE_NAMES = [
  'GOOGLE_SERVICES_JSON',
  'GOOGLE_SERVICE_INFO_PLIST',
  'GOOGLE_IOS_URL_SCHEME',
  'CLEVERTAP_ACCOUNT_ID',
  'CLEVERTAP_TOKEN',
];

/**
 * Needs exactly this text. With RN_APP_ENV unset or spelled otherwise, the build skips both the
 * check for missing settings and `withRelease`.
 */
const isProduction = env.RN_APP_ENV === 'production';

/**
 * A variable that is set to an empty text counts as missing. With only REQUEST_TIMEOUT and
 * CLEVERTAP_TOKEN unset, the list is just CLEVERTAP_TOKEN, because the first is optional.
 */
const missingSettings = () => [
  ...settingNames.filter((name) => !env[name] && !OPTIONAL.includes(name)),
  ...SERVICE_NAMES.filter((name) => !env[name]),
];

// Other builds go on without these variables: the settings are left out, and the services get
// undefined.
if (isProduction && missingSettings().length > 0) {
  const error = new Error(
    `Set these environment variables for a production build; src/core/config/development.ts shows their form: ${missingSettings().join(', ')}`,
  );
  // In V8 the stack repeats the message and adds the calls. Emptied, it leaves `message` as the
  // one place that holds the list of names.
  error.stack = '';
  throw error;
}

/**
 * Unset variables are left out altogether, not passed on as undefined. HAS_CLOUD_SERVICES is a
 * text like the other values, so the app has to compare it with 'true': the text 'false' is
 * truthy. It needs the files of both platforms, so with GOOGLE_SERVICES_JSON alone it is 'false'.
 * Because it comes last, it wins over a setting of the same name. All of this travels inside the
 * built app, where it can be read.
 */
const settings = {
  ...Object.fromEntries(settingNames.flatMap((name) => (env[name] ? [[name, env[name]]] : []))),
  HAS_CLOUD_SERVICES: String(!!services.googleServicesJson && !!services.googleServiceInfoPlist),
};

/**
 * The variable must hold a whole address with its scheme, since `new URL` throws on a bare host
 * name. Only the host is kept, without scheme or path, as `associatedDomains` and `intentFilters`
 * want it. Both use this one value, so links open the app on the same host on either platform.
 */
const linkHost = new URL(env.DYNAMIC_LINK_DOMAIN || defaults.DYNAMIC_LINK_DOMAIN!).host;

const FONT_FOLDER = './src/assets/fonts';
/**
 * The path is resolved against the working directory, not against this module, so the
 * configuration has to be evaluated from the project's root. A new .ttf file is picked up without
 * a change here; the ending is compared with its case, so .TTF and .otf files are passed over.
 */
const fonts = readdirSync(FONT_FOLDER)
  .filter((file) => file.endsWith('.ttf'))
  .map((file) => `${FONT_FOLDER}/${file}`);

const IMAGES = './src/assets/images';

/** What an iPhone says when it asks the customer, in the language in which it shows the app. */
const QUESTIONS = {
  NSCameraUsageDescription: 'Mavelo dùng camera để chụp giấy tờ, chân dung và quét mã QR.',
  NSContactsUsageDescription:
    'Tên và số điện thoại trong danh bạ được gửi đến Mavelo để tìm bạn bè mà bạn muốn mời, tặng quà hoặc cùng tích luỹ.',
  NSFaceIDUsageDescription: 'Mavelo dùng Face ID để mở khoá ứng dụng nhanh và an toàn.',
  NSLocationWhenInUseUsageDescription: 'Mavelo dùng vị trí để bảo vệ bạn khi xác thực danh tính.',
  NSMicrophoneUsageDescription: 'Mavelo dùng micro khi bạn gửi tin nhắn thoại cho bộ phận hỗ trợ.',
  NSMotionUsageDescription: 'Mavelo nhận biết khi bạn lắc điện thoại để mở quà.',
  NSPhotoLibraryAddUsageDescription: 'Mavelo lưu mã QR chuyển khoản và ảnh chia sẻ vào thư viện ảnh của bạn.',
  NSPhotoLibraryUsageDescription:
    'Mavelo dùng ảnh mà bạn chọn làm ảnh đại diện, ảnh nhóm hoặc tệp đính kèm, và hiện ảnh mới nhất khi bạn quét mã QR.',
  NSUserTrackingUsageDescription:
    'Cho phép để Mavelo đo hiệu quả quảng cáo và giới thiệu sản phẩm phù hợp với bạn.',
};

/**
 * The type makes the compiler ask for an English text for each key of QUESTIONS, so a new question
 * can't be added in one language only.
 */
const ENGLISH_QUESTIONS: typeof QUESTIONS = {
  NSCameraUsageDescription:
    'Mavelo uses the camera to photograph your documents and portrait, and to scan QR codes.',
  NSContactsUsageDescription:
    'The names and numbers in your contacts are sent to Mavelo to find friends whom you want to invite, give a gift to or save with.',
  NSFaceIDUsageDescription: 'Mavelo uses Face ID to unlock the app quickly and safely.',
  NSLocationWhenInUseUsageDescription:
    'Mavelo uses your location to protect you while you prove who you are.',
  NSMicrophoneUsageDescription:
    'Mavelo uses the microphone when you send a voice message to our support team.',
  NSMotionUsageDescription: 'Mavelo notices when you shake the phone to open a gift.',
  NSPhotoLibraryAddUsageDescription:
    'Mavelo saves QR codes for transfers and pictures for sharing to your photo library.',
  NSPhotoLibraryUsageDescription:
    'Mavelo uses the photos that you choose as your picture, a group’s picture or an attachment, and shows the newest ones when you scan a QR code.',
  NSUserTrackingUsageDescription:
    'Allow this so that Mavelo can measure its advertising and show you products that suit you.',
};

/** Stores take each number once, and only higher ones. */
const buildNumber = Number(env.BUILD_NUMBER || 1);
// Number turns 'abc' into NaN, which fails the first test, as 1.5 does; '0' and '-3' fail the
// second. An unset or empty BUILD_NUMBER has already become 1.
if (!Number.isInteger(buildNumber) || buildNumber < 1)
  throw new Error('BUILD_NUMBER must be a whole number.');

/**
 * The one build number goes to iOS as a text and to Android as a number, the types that each
 * expects. The plugins get the Vietnamese questions, in keeping with the development region 'vi',
 * and `locales` adds the texts for each language. The questions about the microphone matter to
 * iPhones only: on Android RECORD_AUDIO is blocked, whatever a library asks for.
 */
const config: ExpoConfig = {
  name: 'Mavelo',
  slug: appName.name,
  version: '1.0.0',
  scheme: ['tamberlow', 'tamberlowv2'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: `${IMAGES}/app-icon.png`,
  platforms: ['ios', 'android', 'web'],
  ios: {
    bundleIdentifier: 'vn.tamberlow.app',
    buildNumber: String(buildNumber),
    appleTeamId: env.APPLE_TEAM_ID,
    supportsTablet: false,
    usesAppleSignIn: true,
    associatedDomains: [`applinks:${linkHost}`],
    googleServicesFile: services.googleServiceInfoPlist,
    privacyManifests,
    infoPlist: {
      CFBundleDevelopmentRegion: 'vi',
      UIBackgroundModes: ['remote-notification'],
      // Saved documents stand in the phone's Files app.
      UIFileSharingEnabled: true,
      LSSupportsOpeningDocumentsInPlace: true,
    },
  },
  android: {
    package: 'vn.tamberlow.app',
    versionCode: buildNumber,
    adaptiveIcon: { foregroundImage: `${IMAGES}/app-icon-foreground.png`, backgroundColor: '#0055FF' },
    googleServicesFile: services.googleServicesJson,
    permissions: ['POST_NOTIFICATIONS', 'VIBRATE'],
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.WRITE_CONTACTS',
      // For a step counter, which the library of the other sensors brings along. Stores take it for a health app's.
      'android.permission.ACTIVITY_RECOGNITION',
      // Whoever saves a file is told of it.
      'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{ scheme: 'https', host: linkHost }],
      },
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: `${IMAGES}/favicon.png` },
  // What two screens share loads with the first of them, not with the app.
  experiments: { chunking: { mode: 'granular' } },
  locales: { vi: { ios: QUESTIONS }, en: { ios: ENGLISH_QUESTIONS } },
  plugins: [
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
    [
      'expo-camera',
      {
        cameraPermission: QUESTIONS.NSCameraUsageDescription,
        microphonePermission: QUESTIONS.NSMicrophoneUsageDescription,
        recordAudioAndroid: false,
      },
    ],
    ['expo-contacts', { contactsPermission: QUESTIONS.NSContactsUsageDescription }],
    ['expo-font', { fonts }],
    [
      'expo-image-picker',
      {
        photosPermission: QUESTIONS.NSPhotoLibraryUsageDescription,
        microphonePermission: QUESTIONS.NSMicrophoneUsageDescription,
      },
    ],
    ['expo-local-authentication', { faceIDPermission: QUESTIONS.NSFaceIDUsageDescription }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: QUESTIONS.NSLocationWhenInUseUsageDescription,
        locationFullAccuracyPermission: false,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
      },
    ],
    [
      'expo-media-library',
      {
        photosPermission: QUESTIONS.NSPhotoLibraryUsageDescription,
        savePhotosPermission: QUESTIONS.NSPhotoLibraryAddUsageDescription,
        // The scanner offers the latest photos.
        granularPermissions: ['photo'],
      },
    ],
    ['expo-notifications', { icon: `${IMAGES}/notification-icon.png`, color: '#0055FF' }],
    'expo-secure-store',
    ['expo-sensors', { motionPermission: QUESTIONS.NSMotionUsageDescription }],
    ['expo-splash-screen', { image: `${IMAGES}/splash.png`, imageWidth: 200, backgroundColor: '#ffffff' }],
    ['expo-tracking-transparency', { userTrackingPermission: QUESTIONS.NSUserTrackingUsageDescription }],
    'singular-react-native',
  ],
  extra: { settings },
};

const withProjects = withPhoneProjects(config, appName.name, services);

/**
 * `withRelease` takes what `withPhoneProjects` returns, so it works on a configuration that
 * already has the phone projects' part.
 */
export default isProduction ? withRelease(withProjects) : withProjects;
