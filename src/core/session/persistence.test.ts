import type * as State from '@/core/state';
import type * as Session from '.';

const mockPhone = new Map<string, string>();
jest.mock('@/platform/key-value', () => ({
  keyValue: {
    getItem: async (key: string) => mockPhone.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockPhone.set(key, value),
    multiRemove: async (keys: string[]) => keys.forEach((key) => mockPhone.delete(key)),
  },
}));

const launch = async () => {
  jest.resetModules();
  const state = require('@/core/state') as typeof State;
  const { logout } = require('.') as typeof Session;
  while (!state.persistor.getState().bootstrapped) await new Promise((resolve) => setTimeout(resolve));
  return { ...state, logout };
};

test("the phone's settings outlive a sign-out, also when the app is closed right after it", async () => {
  const first = await launch();
  first.store.dispatch(first.saveAppSetting({ isHideBalance: true }));
  await first.persistor.flush();
  await first.logout();
  await first.persistor.flush();
  const second = await launch();
  expect(second.store.getState().appSetting.isHideBalance).toBe(true);
}, 30_000);
