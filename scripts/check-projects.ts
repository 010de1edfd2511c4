// Generates the phone projects as for a release, and looks at what a store or a first build would refuse.
import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import {
  existsSync,
  globSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { developmentSettings } from '../src/core/config/development.ts';

const ROOT = join(import.meta.dirname, '..');
const PROJECTS = ['android', 'ios'];
const read = (path: string) => readFileSync(join(ROOT, path), 'utf8');

const folder = mkdtempSync(join(tmpdir(), 'release-'));
const write = (name: string, text: string) => {
  writeFileSync(join(folder, name), text);
  return join(folder, name);
};

const PASSWORD = 'kept-out-of-every-file';
const settings = Object.entries(developmentSettings('https://api.tamberlow.example'));
const release = {
  ...Object.fromEntries(settings.map(([name, value]) => [name, value || 'example'])),
  RN_APP_ENV: 'production',
  GOOGLE_SERVICES_JSON: write('services.json', '{}'),
  GOOGLE_SERVICE_INFO_PLIST: write('services.plist', '<plist version="1.0"><dict/></plist>'),
  GOOGLE_IOS_URL_SCHEME: 'com.googleusercontent.apps.example',
  CLEVERTAP_ACCOUNT_ID: 'example',
  CLEVERTAP_TOKEN: 'example',
  BUILD_NUMBER: '42',
  APPLE_TEAM_ID: 'EXAMPLE123',
  APPLE_ENCRYPTION: 'exempt',
  ANDROID_KEYSTORE: 'release.jks',
  ANDROID_KEYSTORE_PASSWORD: PASSWORD,
  ANDROID_KEY_ALIAS: 'release',
  ANDROID_KEY_PASSWORD: PASSWORD,
};

const generate = (env: Record<string, string>) => {
  const { status, stdout, stderr } = spawnSync('npm', ['run', 'build:phones'], {
    cwd: ROOT,
    env: { ...process.env, ...env, CI: '1' },
    encoding: 'utf8',
    shell: process.platform === 'win32',
  });
  return { isDone: status === 0, lines: stdout + stderr };
};

/**
 * What the app may ask an Android phone for, by its own manifest or by those of libraries, which a build joins to it.
 * Whoever adds a permission names its reason to the store.
 */
const PERMISSIONS = [
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'ACCESS_NETWORK_STATE',
  'ACCESS_WIFI_STATE',
  'AD_ID',
  'BIND_GET_INSTALL_REFERRER_SERVICE',
  'CAMERA',
  'CHECK_LICENSE',
  'INTERNET',
  'POST_NOTIFICATIONS',
  'READ_CONTACTS',
  'READ_EXTERNAL_STORAGE',
  'READ_MEDIA_IMAGES',
  'READ_MEDIA_VISUAL_USER_SELECTED',
  'RECEIVE_BOOT_COMPLETED',
  'USE_BIOMETRIC',
  'USE_FINGERPRINT',
  'VIBRATE',
  'WAKE_LOCK',
  'WRITE_EXTERNAL_STORAGE',
];

const LIBRARIES = globSync('node_modules/{*,@*/*}/android/src/main/AndroidManifest.xml', { cwd: ROOT });

const namesOf = (manifest: string, after: RegExp) => {
  const permission = new RegExp(`<uses-permission[^>]*android:name="[\\w.]+\\.(\\w+)"${after.source}`, 'g');
  return [...manifest.matchAll(permission)].map(([, name]) => name);
};

const checkAndroid = () => {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  const blocked = namesOf(manifest, / tools:node="remove"/);
  const asked = [manifest, ...LIBRARIES.map(read)].flatMap((text) => namesOf(text, /(?! tools:node)/));
  assert.deepEqual(new Set(asked).difference(new Set(blocked)), new Set(PERMISSIONS));
  assert.match(manifest, /PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY" android:value="true"/);

  const build = read('android/app/build.gradle');
  assert.match(build, /versionCode 42\n/);
  assert.match(
    build.slice(build.indexOf('buildTypes {')),
    /release \{[^}]*signingConfig signingConfigs\.release\n/,
  );
  assert(!build.includes(PASSWORD), 'A password of the key is written down.');
};

/** What comes of each question that an iPhone asks, by Apple's name for it; null where the phone keeps it to itself. */
const COLLECTED: Record<string, string | null> = {
  NSCameraUsageDescription: 'PhotosorVideos',
  NSContactsUsageDescription: 'Contacts',
  NSFaceIDUsageDescription: null,
  NSLocationWhenInUseUsageDescription: 'PreciseLocation',
  NSMicrophoneUsageDescription: 'AudioData',
  NSMotionUsageDescription: null,
  NSPhotoLibraryAddUsageDescription: null,
  NSPhotoLibraryUsageDescription: 'PhotosorVideos',
  NSUserTrackingUsageDescription: 'DeviceID',
};

const checkPrivacy = (questions: string[]) => {
  const manifest = read('ios/Mavelo/PrivacyInfo.xcprivacy');
  assert.match(read('ios/Mavelo.xcodeproj/project.pbxproj'), /PrivacyInfo\.xcprivacy in Resources/);
  for (const question of questions) {
    const type = COLLECTED[question];
    assert.notEqual(type, undefined, `What is collected after ${question}?`);
    if (type) assert(manifest.includes(`DataType${type}<`), `The privacy manifest lacks ${type}.`);
  }
  assert.match(manifest, /<key>NSPrivacyTracking<\/key>\s*<true\/>/);
  assert.match(manifest, /<key>NSPrivacyTrackingDomains<\/key>\s*<array>\s*<string>/);
};

const namesIn = (strings: string) => [...strings.matchAll(/^"(\w+)" = /gm)].map(([, name]) => name);

const checkIos = () => {
  const info = read('ios/Mavelo/Info.plist');
  assert.match(info, /<key>CFBundleVersion<\/key>\s*<string>42</);
  assert.match(info, /<key>ITSAppUsesNonExemptEncryption<\/key>\s*<false\/>/);
  const questions = [...info.matchAll(/<key>(NS\w+UsageDescription)</g)]
    .map(([, name = '']) => name)
    // Only development asks this.
    .filter((name) => name !== 'NSLocalNetworkUsageDescription');
  checkPrivacy(questions);
  for (const language of ['vi', 'en']) {
    const strings = read(`ios/Mavelo/Supporting/${language}.lproj/InfoPlist.strings`);
    assert.deepEqual(new Set(namesIn(strings)), new Set(questions), `What an iPhone asks, in ${language}`);
  }
  const [, chat] =
    /path = "\.\.\/(\S+FCLocalizableVN\.bundle)"/.exec(read('ios/Mavelo.xcodeproj/project.pbxproj')) ?? [];
  assert(chat, 'The texts of the support chat are missing.');
  const [vietnamese, english] = ['vi', 'en'].map((language) =>
    namesIn(read(`${chat}/${language}.lproj/FCLocalizable.strings`)),
  );
  assert.deepEqual(vietnamese, english, 'The texts of the support chat, in both languages');
};

// Whoever builds for a phone here keeps what was built.
const own = PROJECTS.filter((name) => existsSync(join(ROOT, name)));
const aside = (name: string) => join(ROOT, '.cache', name);
mkdirSync(join(ROOT, '.cache'), { recursive: true });
for (const name of own) renameSync(join(ROOT, name), aside(name));
try {
  const unsigned = generate({ ...release, ANDROID_KEY_PASSWORD: '' });
  assert(!unsigned.isDone && unsigned.lines.includes('for a release: ANDROID_KEY_PASSWORD'), unsigned.lines);
  const { isDone, lines } = generate(release);
  assert(isDone, lines);
  checkAndroid();
  checkIos();
} finally {
  for (const name of PROJECTS) rmSync(join(ROOT, name), { recursive: true, force: true });
  for (const name of own) renameSync(aside(name), join(ROOT, name));
  rmSync(folder, { recursive: true });
}
