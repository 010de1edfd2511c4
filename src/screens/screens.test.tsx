import { act, fireEvent, screen } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import type { PdfViewProps } from '@/platform/pdf';
import type { WebViewProps } from '@/platform/web-view';
import { draw } from '@/testing/draw';
import { PDFViewerScreen } from './PDFViewerScreen';
import { WebViewScreen } from './WebViewScreen';

const mockRoute = { params: {} as object };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => mockRoute,
}));

const mockShown = {} as { page: WebViewProps; document: PdfViewProps };
jest.mock('@/platform/web-view', () => ({
  WebView: (props: WebViewProps) => {
    mockShown.page = props;
    return null;
  },
}));
jest.mock('@/platform/pdf', () => ({
  PdfView: (props: PdfViewProps) => {
    mockShown.document = props;
    return null;
  },
}));

const mockSave = jest.fn<Promise<void>, [string, string]>();
jest.mock('@/platform/files', () => ({
  files: { saveDownload: (...of: [string, string]) => mockSave(...of) },
}));

describe('a web page', () => {
  const open = (url: string) => {
    mockRoute.params = { url };
    return draw(<WebViewScreen />);
  };

  test('is told that it stands in the app, and is none when its address is no page', async () => {
    await open('https://example.com/blog?a=1');
    expect(mockShown.page.source).toEqual({ uri: 'https://example.com/blog?a=1&webview=1' });
    await open('file:///data/secrets');
    expect(mockShown.page.source).toEqual({ uri: 'about:blank' });
  });

  test('that does not load says so in our words, and loads again when asked to', async () => {
    await open('https://example.com');
    await act(() => mockShown.page.onError?.({} as never));
    expect(screen.getByText('Chưa tải được trang này')).toBeTruthy();
    await fireEvent.press(screen.getByText('Thử lại'));
    expect(screen.queryByText('Chưa tải được trang này')).toBeNull();
  });
});

describe('a document', () => {
  const toast = jest.spyOn(Toast, 'show').mockReturnValue();
  const spinner = () =>
    screen.queryByTestId('pdf_viewer_screen.content_loading_indicator.activity_indicator');
  const button = () => screen.queryByTestId('pdf_viewer_screen.contract.scroll_view');
  beforeEach(async () => {
    toast.mockClear();
    mockRoute.params = { uri: 'https://example.com/a.pdf', downloadAccessibilityLabel: 'contract' };
    await draw(<PDFViewerScreen />);
  });

  test('ends its spinner when it can not be loaded, and loads again when asked to', async () => {
    expect(spinner()).toBeTruthy();
    await act(() => mockShown.document.onError?.());
    expect(spinner()).toBeNull();
    expect(screen.getByText('Chưa tải được tài liệu này')).toBeTruthy();

    await fireEvent.press(screen.getByText('Thử lại'));
    expect(spinner()).toBeTruthy();
    await act(() => mockShown.document.onLoadComplete?.(1));
    expect(spinner()).toBeNull();
  });

  test.each([
    ['saved', () => Promise.resolve(), 'Đã tải tài liệu về máy.'],
    ['not saved', () => Promise.reject(new Error('full')), 'Đã có lỗi xảy ra. Hãy thử lại sau.'],
  ])('is %s by its button, which is away meanwhile', async (_, save, text) => {
    let finish = () => undefined as void;
    mockSave.mockImplementation(() => new Promise<void>((resolve) => (finish = resolve)).then(save));
    await fireEvent.press(button()!);
    expect(button()).toBeNull();
    expect(mockSave).toHaveBeenLastCalledWith('https://example.com/a.pdf', 'download.pdf');
    await act(async () => finish());
    expect(button()).toBeTruthy();
    expect(toast.mock.lastCall?.[0]).toMatchObject({ text1: text });
  });
});
