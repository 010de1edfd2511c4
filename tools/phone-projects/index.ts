// What the generated phone projects need beyond what the packages' own plugins write.
import { AndroidConfig, withAndroidManifest, withAppDelegate, withMainActivity } from 'expo/config-plugins';
import type { ExpoConfig } from 'expo/config';
import { replace } from './edits.ts';
import { withServices, type PhoneServices } from './services.ts';

export { withRelease } from './release.ts';
export type { PhoneServices } from './services.ts';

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

/**
 * Android starts an app that it has ended in the background with what had once opened it: a link, or a notification.
 * Whoever comes back by the list of recent apps has opened neither.
 */
const withoutOldLinks = (config: ExpoConfig) =>
  withMainActivity(config, (mod) => {
    mod.modResults.contents = replace(
      mod.modResults.contents,
      '    super.onCreate(null)\n',
      [
        '    val isFromRecents = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0',
        '    if (savedInstanceState != null || isFromRecents) intent = Intent(this, MainActivity::class.java)',
        '    super.onCreate(null)\n',
      ].join('\n'),
    );
    mod.modResults.contents = replace(
      mod.modResults.contents,
      'import android.os.Build\n',
      'import android.content.Intent\nimport android.os.Build\n',
    );
    return mod;
  });

const OVERLAYS = 'android.permission.SYSTEM_ALERT_WINDOW';

/** The template lets every build draw over other apps. Only development does, whose own manifest asks for it. */
const withoutOverlays = (config: ExpoConfig) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    manifest['uses-permission'] = manifest['uses-permission']?.filter(
      ({ $ }) => $['android:name'] !== OVERLAYS,
    );
    return mod;
  });

const KEEPS_ORIENTATION = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

/** From version 16 on Android turns and stretches every app on tablets and unfolded phones that doesn't say this. */
const withUprightTablets = (config: ExpoConfig) =>
  withAndroidManifest(config, (mod) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const property = [{ $: { 'android:name': KEEPS_ORIENTATION, 'android:value': 'true' } }];
    Object.assign(app, { property });
    return mod;
  });

export const withPhoneProjects = (config: ExpoConfig, appName: string, services: PhoneServices) =>
  withoutRecentsPicture(
    withoutOldLinks(
      withUprightTablets(withoutOverlays(withAppName(withServices(config, services), appName))),
    ),
  );
