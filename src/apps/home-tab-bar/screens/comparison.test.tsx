import { screen } from '@testing-library/react-native';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { homeTabBarRoutes } from '../routes';

test('the comparison names both products and sets them side by side in four sections', async () => {
  connectBackend();
  await signInAs('new');
  await openApp({ routes: homeTabBarRoutes, open: [['ProductComparisonScreen', undefined]] });
  expect(await screen.findByText('Tích luỹ linh hoạt')).toBeTruthy();
  expect(screen.getByText('Tích luỹ kỳ hạn')).toBeTruthy();
  expect(screen.getAllByTestId(/section_label\.text$/)).toHaveLength(4);
  expect(screen.queryByText(/product_comparison/)).toBeNull();
});
