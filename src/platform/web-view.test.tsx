import { render } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { WebView } from './web-view';

const mockShown = {} as { page: WebViewProps };
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    mockShown.page = props;
    return null;
  },
}));

test.each([
  ['https://example.com/blog?a=1', true],
  ['http://example.com', true],
  ['about:blank', true],
  ['tamberlow://savings', false],
  ['tamberlowv2://savings', false],
  ['intent://pay#Intent;scheme=bank;end', false],
  ['tel:19001234', false],
  ['javascript:alert(1)', false],
  ['file:///data/secrets', false],
  [' https.evil://x', false],
])('any page of the app leads to %s: %s', async (url, isAllowed) => {
  await render(<WebView source={{ uri: 'https://example.com' }} />);
  // An address outside the list never comes to the check: the phone opens it.
  expect(mockShown.page.originWhitelist).toEqual(['*']);
  expect(mockShown.page.onShouldStartLoadWithRequest?.({ url } as never)).toBe(isAllowed);
});
