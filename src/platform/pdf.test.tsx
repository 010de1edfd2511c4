import { render, waitFor } from '@testing-library/react-native';
import { PdfView } from './pdf';

const mockShown: { uri?: string } = {};
jest.mock('react-native-pdf', () => ({
  __esModule: true,
  default: ({ source }: { source: { uri: string } }) => {
    mockShown.uri = source.uri;
    return null;
  },
}));

test.each([
  ['https://example.com/Báo cáo.pdf', 'https://example.com/B%C3%A1o%20c%C3%A1o.pdf'],
  [
    'https://example.com/B%C3%A1o%20c%C3%A1o.pdf?a=1&b=%2F',
    'https://example.com/B%C3%A1o%20c%C3%A1o.pdf?a=1&b=%2F',
  ],
  ['file:///data/Báo cáo.pdf', 'file:///data/Báo cáo.pdf'],
])('older iPhones can open %s', async (uri, asked) => {
  await render(<PdfView uri={uri} />);
  await waitFor(() => expect(mockShown.uri).toBe(asked));
});
