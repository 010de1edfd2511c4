import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useRoute } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { BackHandler, Text } from 'react-native';
import { openApp, openScreens } from '@/testing/openApp';
import { useBackHandler } from '../hooks/useBackHandler';
import { goBack, isOpen, navigate, navigationRef, popTo, resetTo } from '.';

const Tab = createBottomTabNavigator();
const Empty = () => null;
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="HomeScreen" component={Empty} />
    <Tab.Screen name="PortfolioScreen" component={Empty} />
  </Tab.Navigator>
);

const open = (...names: string[]) =>
  openApp({
    routes: { HomeTabBar: Tabs },
    open: names.map((name) => [name, { from: 'test' }] as const),
    others: ['SettingScreen', 'MenuScreen', 'WelcomeScreen'],
  });
const here = () => navigationRef.getCurrentRoute()?.name;

test('nothing happens before there is something to navigate in', () => {
  navigate('SettingScreen');
  goBack();
  popTo('SettingScreen');
  resetTo('WelcomeScreen');
  expect(navigationRef.isReady()).toBe(false);
});

test('back to the last open screen of a name, with its parameters; else it opens', async () => {
  await open('SettingScreen', 'MenuScreen', 'SettingScreen', 'WelcomeScreen');
  await act(() => popTo('SettingScreen'));
  expect(openScreens()).toEqual(['SettingScreen', 'MenuScreen', 'SettingScreen']);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ from: 'test' });
  await act(() => popTo('SettingScreen'));
  expect(openScreens()).toHaveLength(3);
  await act(() => popTo('HomeTabBar'));
  expect(openScreens().at(-1)).toBe('HomeTabBar');
});

test('back out of a navigator that lies on the screen, which keeps its parameters', async () => {
  const Steps = createNativeStackNavigator();
  const Opening = () => (
    <Steps.Navigator>
      <Steps.Screen name="KYCGuide" component={Empty} />
    </Steps.Navigator>
  );
  await openApp({
    routes: { MFOpenDCAccount: Opening },
    open: [['SettingScreen', { from: 'test' }], ['MFOpenDCAccount']],
    others: ['MenuScreen'],
  });
  expect(here()).toBe('KYCGuide');
  expect([isOpen('SettingScreen'), isOpen('MenuScreen')]).toEqual([true, false]);
  await act(() => popTo('SettingScreen'));
  expect(openScreens()).toEqual(['SettingScreen']);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ from: 'test' });
});

test('a tab opens in its bar, from outside and from its neighbour', async () => {
  await open('SettingScreen');
  await act(() => navigate('PortfolioScreen'));
  expect([openScreens(), here()]).toEqual([['SettingScreen', 'HomeTabBar'], 'PortfolioScreen']);
  await act(() => popTo('HomeScreen'));
  expect([openScreens(), here()]).toEqual([['SettingScreen', 'HomeTabBar'], 'HomeScreen']);
});

test('an open screen begins anew for another thing, and stays as it was for the same one', async () => {
  const Page = () => {
    const { code, tab } = useRoute().params as { code?: string; tab?: string };
    const [first] = useState(code);
    return <Text>{`${first} ${tab}`}</Text>;
  };
  const name = 'STStockDetailScreen';
  await openApp({ routes: { [name]: Page }, open: [[name, { code: 'FPT', tab: 'one' }]] });
  await act(() => navigate(name, { code: 'FPT', tab: 'two' } as never));
  expect(screen.getByText('FPT two')).toBeTruthy();
  await act(() => navigate(name, { code: 'HPG' } as never));
  expect(screen.getByText('HPG undefined')).toBeTruthy();
  await act(() => navigate(name, {} as never));
  expect(screen.getByText('HPG undefined')).toBeTruthy();
  expect(openScreens()).toEqual([name]);
});

test('the phone’s back button is heard by the screen in front alone', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const leave = jest.fn();
  const Result = () => {
    useBackHandler(leave);
    return null;
  };
  const pressBack = () => act(() => listen.mock.calls.toReversed().some(([, hear]) => hear({} as never)));
  await openApp({ routes: { MenuScreen: Result }, open: [['MenuScreen'], ['SettingScreen']] });
  await pressBack();
  expect([openScreens(), leave.mock.calls.length]).toEqual([['MenuScreen'], 0]);
  await pressBack();
  expect(leave).toHaveBeenCalledTimes(1);
});

test('a reset leaves no way back', async () => {
  await open('SettingScreen', 'MenuScreen');
  await act(() => resetTo('HomeScreen'));
  await act(() => goBack());
  expect([openScreens(), here()]).toEqual([['HomeTabBar'], 'HomeScreen']);
});
