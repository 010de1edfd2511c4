import { readdirSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { appName } from './src/core/config/appName.ts';
import { developmentSettings } from './src/core/config/development.ts';
import { withPhoneProjects, type PhoneServices } from './tools/phone-projects.ts';

/** What a build for customers may leave out: the app has a value of its own for each. */
const OPTIONAL = [
  'CRASH_REPORT_STAGING_ADDRESS',
  'REQUEST_TIMEOUT',
  'RN_PRELIVE_FLAG',
  'SOCKET_TIMEOUT',
  'ZLP_APP_REQUEST_TIMEOUT',
];

const { env } = process;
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

const isProduction = env.RN_APP_ENV === 'production';

const missingSettings = () => [
  ...settingNames.filter((name) => !env[name] && !OPTIONAL.includes(name)),
  ...(services.googleServicesJson ? [] : ['GOOGLE_SERVICES_JSON']),
  ...(services.googleServiceInfoPlist ? [] : ['GOOGLE_SERVICE_INFO_PLIST']),
];

if (isProduction && missingSettings().length > 0) {
  const error = new Error(
    `Set these environment variables for a production build; src/core/config/development.ts shows their form: ${missingSettings().join(', ')}`,
  );
  error.stack = '';
  throw error;
}

const settings = {
  ...Object.fromEntries(settingNames.flatMap((name) => (env[name] ? [[name, env[name]]] : []))),
  HAS_CLOUD_SERVICES: String(!!services.googleServicesJson && !!services.googleServiceInfoPlist),
};

const linkHost = new URL(env.DYNAMIC_LINK_DOMAIN || defaults.DYNAMIC_LINK_DOMAIN!).host;

const FONT_FOLDER = './src/assets/fonts';
const fonts = readdirSync(FONT_FOLDER)
  .filter((file) => file.endsWith('.ttf'))
  .map((file) => `${FONT_FOLDER}/${file}`);

const IMAGES = './src/assets/images';

const PERMISSIONS = {
  camera: 'Mavelo dùng camera để chụp giấy tờ, chân dung và quét mã QR.',
  contacts: 'Mavelo dùng danh bạ để tìm bạn bè mà bạn muốn mời, tặng quà hoặc cùng tích luỹ.',
  position: 'Mavelo dùng vị trí để bảo vệ bạn khi xác thực danh tính.',
  photos: 'Mavelo dùng ảnh mà bạn chọn làm ảnh đại diện, ảnh nhóm hoặc tệp đính kèm.',
  savePhotos: 'Mavelo lưu mã QR chuyển khoản và ảnh chia sẻ vào thư viện ảnh của bạn.',
  face: 'Mavelo dùng Face ID để mở khoá ứng dụng nhanh và an toàn.',
  tracking: 'Cho phép để Mavelo đo hiệu quả quảng cáo và giới thiệu sản phẩm phù hợp với bạn.',
  motion: 'Mavelo nhận biết khi bạn lắc điện thoại để mở quà.',
};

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
    buildNumber: '1',
    supportsTablet: false,
    usesAppleSignIn: true,
    associatedDomains: [`applinks:${linkHost}`],
    googleServicesFile: services.googleServiceInfoPlist,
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
    versionCode: 1,
    adaptiveIcon: { foregroundImage: `${IMAGES}/app-icon-foreground.png`, backgroundColor: '#0055FF' },
    googleServicesFile: services.googleServicesJson,
    permissions: ['POST_NOTIFICATIONS', 'VIBRATE'],
    blockedPermissions: ['android.permission.RECORD_AUDIO', 'android.permission.WRITE_CONTACTS'],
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
  plugins: [
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
    ['expo-camera', { cameraPermission: PERMISSIONS.camera, microphonePermission: false }],
    ['expo-contacts', { contactsPermission: PERMISSIONS.contacts }],
    ['expo-font', { fonts }],
    ['expo-image-picker', { photosPermission: PERMISSIONS.photos, microphonePermission: false }],
    ['expo-local-authentication', { faceIDPermission: PERMISSIONS.face }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: PERMISSIONS.position,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
      },
    ],
    [
      'expo-media-library',
      {
        photosPermission: PERMISSIONS.photos,
        savePhotosPermission: PERMISSIONS.savePhotos,
        granularPermissions: ['photo'],
      },
    ],
    ['expo-notifications', { icon: `${IMAGES}/notification-icon.png`, color: '#0055FF' }],
    'expo-secure-store',
    ['expo-sensors', { motionPermission: PERMISSIONS.motion }],
    ['expo-splash-screen', { image: `${IMAGES}/splash.png`, imageWidth: 200, backgroundColor: '#ffffff' }],
    ['expo-tracking-transparency', { userTrackingPermission: PERMISSIONS.tracking }],
    'singular-react-native',
  ],
  extra: { settings },
};

export default withPhoneProjects(config, appName.name, services);
