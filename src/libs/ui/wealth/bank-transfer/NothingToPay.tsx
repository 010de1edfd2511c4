import type { ReactNode } from 'react';
import { FailedCircle } from '@/assets/icons/FailedCircle';
import { ListEmptyIcon } from '@/assets/icons/ListEmptyIcon';
import { STTimeIcon } from '@/assets/icons/STTimeIcon';
import { SuccessCircleIcon } from '@/assets/icons/SuccessCircleIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, formatNumber } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { Button } from '../../atoms/Button';
import { WLink } from '../controls/WLink';
import { WInfoBox } from '../info/WInfoBox';
import { WInfoBoxItem } from '../info/WInfoBoxItem';
import type { WBankTransferLayoutProps } from './layoutProps';
import { SupportLinks } from './SupportLinks';
import type { TransferState } from './transferState';
import { WBankTransferNotes } from './WBankTransferNotes';

interface NoticeProps {
  picture: ReactNode;
  title: string;
  description: string;
  children?: ReactNode;
}

const Notice = ({ picture, title, description, children }: NoticeProps) => (
  <Box alignItems="center" gap={20} paddingTop={24}>
    {picture}
    <Box gap={8}>
      <Text bold size={20} lineHeight={28} textAlign="center">
        {title}
      </Text>
      <Text textAlign="center" color={themeColors.text80}>
        {description}
      </Text>
    </Box>
    {children}
  </Box>
);

const OrderFacts = ({ order }: { order: WBankTransferLayoutProps }) => {
  const { t } = useTranslation();
  const facts = [
    [t('bank_transfer.code'), order.packageIdWithoutRefix],
    [t('bank_transfer.created_at'), order.created_at && formatDate(order.created_at)],
    [t('bank_transfer.payment_method'), t('bank_transfer.bank_transfer_method')],
    [t('bank_transfer.transfer_amount'), formatNumber(order.amount, { showCurrency: true })],
  ];
  return (
    <WInfoBox>
      {facts.map(([name, value]) => (
        <WInfoBoxItem
          key={name}
          leftComponent={{ top: { text: name } }}
          rightComponent={{ top: { text: value || undefined } }}
        />
      ))}
    </WInfoBox>
  );
};

export interface NothingToPayProps {
  order: WBankTransferLayoutProps;
  state: Exclude<TransferState, 'loading' | 'due'>;
  /** Shows the details of the transfer again. */
  onShowDetails: () => void;
}

/** Why an order asks for no money now. */
export const NothingToPay = ({ order, state, onShowDetails }: NothingToPayProps) => {
  const { t } = useTranslation();
  switch (state) {
    case 'unread':
      return (
        <Notice
          picture={<ListEmptyIcon />}
          title={t('bank_transfer.unread_title')}
          description={t('bank_transfer.unread_description')}
        >
          {order.onRetry && (
            <Button
              alignSelf="stretch"
              label={t('common.retry')}
              accessibilityLabel="retry"
              onPress={order.onRetry}
            />
          )}
        </Notice>
      );
    case 'cancelled':
      return (
        <Notice
          picture={<FailedCircle />}
          title={t('bank_transfer.cancelled_title')}
          description={t('bank_transfer.cancelled_description')}
        >
          <SupportLinks />
        </Notice>
      );
    case 'covered':
      return (
        <Notice
          picture={<SuccessCircleIcon />}
          title={t('bank_transfer.covered_title')}
          description={t('bank_transfer.covered_description')}
        />
      );
    default:
      return (
        <Notice
          picture={<STTimeIcon />}
          title={t('bank_transfer.declared_title')}
          description={t('bank_transfer.declared_description')}
        >
          <OrderFacts order={order} />
          <WLink
            label={t('bank_transfer.see_transfer_details')}
            testID="see-transfer-details"
            onPress={onShowDetails}
          />
          <WBankTransferNotes alignSelf="stretch" />
          <SupportLinks />
        </Notice>
      );
  }
};
