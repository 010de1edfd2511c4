import type { Icon } from 'phosphor-react-native';
import type { ReactNode } from 'react';
import type { SavingsProduct } from '@/core/state/slices/savingKafiPartner';
import type { ReadState } from '@/core/utils';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import {
  Box,
  Image,
  NavigationBar,
  SavingsKafiMaintenanceModal,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  WFooter,
  WListState,
  WPlaceholder,
  WSubmitButton,
  WUnread,
} from '@/libs/ui';
import { useStartSaving } from '../../logic/useStartSaving';
import { SavingsKafiDescription } from './SavingsKafiDescription';
import { SavingsKafiTradingTime } from './SavingsKafiTradingTime';

interface ProductIntroductionProps {
  title: string;
  reasons: [icon: Icon, text: string][];
  /** Nothing until it is read. */
  product?: SavingsProduct;
  state: ReadState;
  onRetry: () => void;
  /** Stands in while the product has none. */
  picture: string;
  /** The product's terms. */
  children: ReactNode;
  testIDScreen: string;
}

/** Presents a product: why, at what rate, when money moves, and the way to it. */
export const ProductIntroduction = (props: ProductIntroductionProps) => {
  const { title, reasons, product, state, onRetry, picture, children, testIDScreen } = props;
  const { t } = useTranslation();
  const { isOpened, isAsking, isUnread, retry, start, notice } = useStartSaving(product?.id);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={title} testIDScreen={testIDScreen} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 24 }}
      >
        <Box padding={16} borderRadius={20} backgroundColor={themeColors.surfacePrimary}>
          <Image
            source={{ uri: fromCDN(product?.logo_url || picture) }}
            width="50%"
            aspectRatio={1.6}
            alignSelf="center"
            marginBottom={8}
            resizeMode="contain"
            useFastImage
          />
          {reasons.map(([icon, text]) => (
            <SavingsKafiDescription key={text} icon={icon} content={text} />
          ))}
        </Box>
        {product ? (
          <Box>{children}</Box>
        ) : (
          <WListState
            state={state}
            what={t('sa_kafi_intro.what')}
            onRetry={onRetry}
            placeholder={<WPlaceholder height={160} radius={12} />}
            testIDScreen={testIDScreen}
          />
        )}
        <SavingsKafiTradingTime />
      </ScrollView>
      {isUnread ? (
        <WFooter separateLine>
          <WUnread
            what={t('sa_kafi_open_account.account_unread')}
            onRetry={retry}
            testIDScreen={testIDScreen}
          />
        </WFooter>
      ) : (
        <WSubmitButton
          separateLine
          label={t(isOpened ? 'sa_kafi_intro.deposit_label' : 'sa_kafi_intro.open_account')}
          accessibilityLabel="open-account-kafi"
          testIDScreen={testIDScreen}
          loading={isAsking}
          disabled={isOpened && !product}
          onPress={start}
        />
      )}
      <SavingsKafiMaintenanceModal visible={notice.isVisible} onClose={notice.onHide} />
    </Box>
  );
};
