import type { StartCrashReports } from '@/platform/crash-reports';
import { recordedCalls } from '@/platform/recorded-calls';
import { store } from '../state';
import { getSystemMaintenance, loadRemoteConfig, startCrashReporting } from '.';

test('the remote configuration is split into A/B values and the rest; a failure leaves both empty', async () => {
  const answer = (values?: object) => {
    globalThis.fetch = async () => (values ? Response.json(values) : new Response('', { status: 500 }));
  };
  answer();
  await loadRemoteConfig();
  expect(store.getState().remoteConfig).toEqual({ abTest: {}, remote: {} });
  answer({ abtest_onboarding_v3: 'fs_only', kafi_release_flag: 'true' });
  await loadRemoteConfig();
  expect(store.getState().remoteConfig).toEqual({
    abTest: { abtest_onboarding_v3: 'fs_only' },
    remote: { kafi_release_flag: 'true' },
  });
});

test('withdrawals are suspended by the record of their own type only', async () => {
  const answer = (docs: object[]) => {
    globalThis.fetch = async () => Response.json({ data: { system_maintenance: { docs } } });
  };
  const isSuspended = async () => {
    await getSystemMaintenance();
    return store.getState().system.isFSMaintaining;
  };
  answer([{ type: 'sa_merging', maintenanceMode: 'on' }]);
  expect(await isSuspended()).toBe(true);
  answer([]);
  expect(await isSuspended()).toBe(true);
  answer([{ type: 'other', maintenanceMode: 'on' }]);
  expect(await isSuspended()).toBe(false);
});

test('outside production no crash is reported, and nowhere less than a crash', () => {
  startCrashReporting();
  const settings = recordedCalls.at(-1)?.values[0] as Parameters<StartCrashReports>[0] | undefined;
  expect(settings?.enabled).toBe(false);
  expect(settings?.release).toContain('tamberlow@');
  expect(['fatal', 'warning'].map((level) => settings?.sends(level))).toEqual([true, false]);
  const position = 'https://maps.example.com/maps/api/geocode/json?latlng=10.78,106.7';
  expect([position, '/uploads/files/secret'].map((address) => settings?.tells(address))).toEqual([
    'https://maps.example.com',
    '',
  ]);
});
