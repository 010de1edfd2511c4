import { useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { fromCDN } from '@/core/utils';
import type { BoxProps } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { RemotePicture } from '../info/RemotePicture';
import { OrderCard } from './OrderCard';

/** An order that waits for the customer's bank transfer, or for its confirmation. */
export interface PendingOrderItem {
  /** What the product's payment screen loads. */
  id: string;
  /** "ts", "fs", "mf", or "dc" for the fund partner. */
  type: string;
  title: string;
  subtitle: string;
  logo: string;
  amount: number;
  created_at: string;
  /** The customer has declared the transfer made. */
  confirmed_payment: boolean;
}

export interface WPendingOrderUIProps extends BoxProps {
  item?: Partial<PendingOrderItem>;
  onPressItem?: (item?: Partial<PendingOrderItem>) => void;
  label?: string;
  disabled?: boolean;
  testIDScreen?: string;
}

const PREMIUM_SAVINGS = 'static/mavelo-apps-v2/home/mavelo-product/sa_premium.png';
const SAVINGS = ['fs', 'ts'];

export const WPendingOrderUI = (props: WPendingOrderUIProps) => {
  const { item = {}, onPressItem, label, disabled, testIDScreen = '', ...box } = props;
  const { t } = useTranslation();
  const isPremium = useIsPremium();
  const id = `${testIDScreen}.pending_order_${item.id ?? ''}`;
  const picture = isPremium && SAVINGS.includes(item.type ?? '') ? fromCDN(PREMIUM_SAVINGS) : item.logo;
  const press = () => onPressItem?.(props.item);
  return (
    <OrderCard
      id={id}
      picture={<RemotePicture url={picture} size={24} testID={`${id}_avatar.image`} />}
      title={item.title}
      amount={item.amount}
      subtitle={item.subtitle}
      createdAt={item.created_at}
      disabled={disabled}
      onPress={press}
      button={
        <Button
          label={label ?? t('pending_order.detail')}
          accessibilityLabel={`pending_order_${item.id ?? ''}_payment`}
          testIDScreen={testIDScreen}
          minHeight={36}
          minWidth={96}
          disabled={disabled}
          onPress={press}
        />
      }
      {...box}
    />
  );
};
