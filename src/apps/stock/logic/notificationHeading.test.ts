import { signOf, withoutPictographs } from './notificationHeading';

test('a heading shows by its words what it tells, and is written without pictographs', () => {
  expect(['VNM tăng trưởng 5%', 'FPT có biến động', 'Tuyệt vời!', 'Lệnh mua đã khớp'].map(signOf)).toEqual([
    'gain',
    'loss',
    'praise',
    'other',
  ]);
  expect(withoutPictographs('🚀 VNM  đã tăng ✨ 5%')).toBe('VNM đã tăng 5%');
});
