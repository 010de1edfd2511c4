import { screen } from '@testing-library/react-native';
import { draw } from '@/testing/draw';
import { texts } from '../texts';
import { WeeklyRates } from './WeeklyRates';

beforeAll(() => texts.load());

test('a rate stands beside the days that earn it, also after a week that earns nothing', async () => {
  await draw(<WeeklyRates rates={[0, 0.04].map((rate) => ({ type: 'INTEREST', rate }))} />);
  expect(screen.getByText('Tuần 2 (ngày 8 – 14)')).toBeTruthy();
  expect(screen.queryByText(/Tuần 1/)).toBeNull();
});
