import { startCrashReports } from '@/platform/crash-reports';
import { device } from '@/platform/device';
import { fetchRemoteConfig } from '@/platform/remote-config';
import { appName, Config, isProduction } from '../config';
import { setAbTest, setRemote, store } from '../state';

/** Reports crashes of the production app, and nothing less than a crash. */
export const startCrashReporting = () =>
  startCrashReports({
    address: isProduction ? Config.CRASH_REPORT_PRODUCTION_ADDRESS : Config.CRASH_REPORT_STAGING_ADDRESS,
    release: `${appName.name}@${device.appVersion}`,
    distribution: device.buildNumber,
    environment: Config.RN_APP_ENV,
    enabled: isProduction,
    traceSampleRate: 0.2,
    sends: (level) => level === 'fatal',
    // Behind the server's name stand positions, and what opens pictures of identity cards.
    tells: (address) => /^\w+:\/\/[^/?#]+/.exec(address)?.[0] ?? '',
  });

const pick = (values: Record<string, string>, isWanted: (key: string) => boolean) =>
  Object.fromEntries(Object.entries(values).filter(([key]) => isWanted(key)));

/** Fetches the remote configuration once, in the background. When that fails, readers find no values. */
export const loadRemoteConfig = async (): Promise<void> => {
  const values = await fetchRemoteConfig().catch(() => undefined);
  if (!values) return;
  const isAbTest = (key: string) => key.startsWith('abtest_');
  store.dispatch(setAbTest({ abTest: pick(values, isAbTest) }));
  store.dispatch(setRemote({ remote: pick(values, (key) => !isAbTest(key)) }));
};
