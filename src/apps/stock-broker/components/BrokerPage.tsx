import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { Config } from '@/core/config';
import { useCloseScreen } from '@/core/navigation';
import { useKeepUnlockState } from '@/core/session';
import { useTranslation } from '@/core/texts';
import { showError } from '@/core/toast';
import { Box, SCREEN_PADDING_HORIZONTAL, STHeader, STLoading, STSafeAreaView } from '@/libs/ui';
import { permissions } from '@/platform/permissions';
import { WebView } from '@/platform/web-view';

interface BrokerPageProps {
  url: string;
  /** Runs in each page that has loaded. */
  script?: string;
  /** The page has got to another address, or tells again where it is. */
  onAddress: (address: string) => void;
}

/** A page of the broker. It uses the camera, and nothing of it is kept. */
export const BrokerPage = ({ url, script, onAddress }: BrokerPageProps) => {
  const { t } = useTranslation();
  const closeScreen = useCloseScreen();
  const keepUnlocked = useKeepUnlockState();
  const [isLoading, setIsLoading] = useState(false);
  useEffect(() => {
    if (Platform.OS === 'android') void permissions.request('camera').catch(() => undefined);
  }, []);
  const follow = (address: string) => {
    keepUnlocked();
    if (address) onAddress(address);
  };
  return (
    <STSafeAreaView>
      <STHeader
        title={t('stock.open_ws_account.title')}
        paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
        paddingBottom={12}
      />
      <Box flex={1}>
        <WebView
          source={{ uri: url }}
          accessibilityLabel={t('stock.open_ws_account.title')}
          style={{ flex: 1 }}
          userAgent={Config.RN_USER_AGENT}
          incognito
          cacheEnabled={false}
          cacheMode="LOAD_NO_CACHE"
          javaScriptEnabled
          allowsInlineMediaPlayback
          mediaPlaybackRequiresUserAction={false}
          injectedJavaScript={script}
          onLoadStart={() => setIsLoading(true)}
          onLoadEnd={() => setIsLoading(false)}
          onError={() => {
            showError(t('common.error'));
            closeScreen();
          }}
          onNavigationStateChange={(state) => follow(state.url)}
          onMessage={({ nativeEvent }) => follow(nativeEvent.data)}
        />
        {isLoading && <STLoading />}
      </Box>
    </STSafeAreaView>
  );
};
