import { useImperativeHandle, useRef, type Ref } from 'react';
import { WebView as NativeWebView, type WebViewProps as NativeProps } from 'react-native-webview';
import { isWebPage } from './isWebPage';

/** The handle of a shown page. */
export type WebViewRef = {
  goBack: () => void;
  reload: () => void;
  injectJavaScript: (script: string) => void;
};

/** What the app uses of a web view; in a browser only what a frame can do takes effect. */
export type WebViewProps = Pick<
  NativeProps,
  | 'source'
  | 'style'
  | 'testID'
  | 'accessibilityLabel'
  | 'onLoadStart'
  | 'onLoadProgress'
  | 'onLoadEnd'
  | 'onError'
  | 'onNavigationStateChange'
  | 'injectedJavaScript'
  | 'onMessage'
  | 'incognito'
  | 'cacheEnabled'
  | 'userAgent'
  | 'javaScriptEnabled'
  | 'mediaPlaybackRequiresUserAction'
  | 'allowsInlineMediaPlayback'
  | 'allowsFullscreenVideo'
  | 'allowsBackForwardNavigationGestures'
  | 'allowsLinkPreview'
  | 'pullToRefreshEnabled'
  | 'decelerationRate'
  | 'androidLayerType'
  | 'cacheMode'
  | 'scrollEnabled'
> & { ref?: Ref<WebViewRef> };

export const WebView = ({ ref, ...props }: WebViewProps) => {
  const view = useRef<NativeWebView<object>>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
  }));
  return (
    <NativeWebView<object>
      {...props}
      ref={view}
      // Every address comes to the check below; one that this list refused would be handed to the phone.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => isWebPage(url)}
      // What a page opens in a window of its own stays in this view; Android would hand it to the phone unchecked.
      setSupportMultipleWindows={false}
    />
  );
};
