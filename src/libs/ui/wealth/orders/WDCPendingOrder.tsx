import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { WButton } from '../controls/WButton';
import { RemotePicture } from '../info/RemotePicture';
import { OrderCard } from './OrderCard';

export interface WDCPendingOrderProps {
  item?: { id: string; order_amount?: number | null; created_at?: string | null };
  fund?: { code?: string | null; logo_url?: string | null };
  testIDScreen?: string;
}

/** The card of a subscription at the fund partner that waits for payment. */
export const WDCPendingOrder = ({ item, fund, testIDScreen = '' }: WDCPendingOrderProps) => {
  const { t } = useTranslation();
  const orderId = item?.id ?? '';
  const pay = () => navigate('MFDCPaymentInfoScreen', { id: orderId });
  return (
    <OrderCard
      id={`${testIDScreen}.pending_order_${orderId}`}
      picture={
        <RemotePicture
          url={fromCDN(fund?.logo_url)}
          size={24}
          testID={`${testIDScreen}.mf_account_item_issuer_img.image`}
        />
      }
      title={fund?.code}
      amount={item?.order_amount}
      subtitle={t('pending_order.mutual_fund_subtitle')}
      createdAt={item?.created_at}
      onPress={pay}
      button={
        <WButton
          minWidth={96}
          label={t('pending_order.payment')}
          accessibilityLabel={`pending_order_${orderId}_payment`}
          onPress={pay}
        />
      }
      marginHorizontal={SCREEN_PADDING_HORIZONTAL}
      backgroundColor={themeColors.primary5}
    />
  );
};
