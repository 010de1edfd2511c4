import { useTranslation } from '@/core/texts';
import { Button } from '../../atoms/Button';
import { WLink } from '../controls/WLink';
import { WSubmitButton } from '../controls/WSubmitButton';
import type { WBankTransferLayoutProps } from './layoutProps';
import { SupportLinks } from './SupportLinks';
import { TransferFacts } from './TransferFacts';
import { TransferNotice, type TransferNoticeProps } from './TransferNotice';
import { WBankTransferNotes } from './WBankTransferNotes';

export interface NothingToPayProps {
  order: WBankTransferLayoutProps;
  state: TransferNoticeProps['state'];
  /** Shows the details of the transfer again. */
  onShowDetails: () => void;
}

/** Some orders are known by their transfer alone, and a group saving's code stays the same for each deposit. */
const nameOfCode = ({ productType, packageId, packageIdWithoutRefix }: WBankTransferLayoutProps) => {
  if (productType === 'gs') return 'common.saving_code';
  return packageId === packageIdWithoutRefix ? 'bank_transfer.message' : 'bank_transfer.code';
};

/** An order that asks for no money now, and what the customer can do instead. */
export const NothingToPay = ({ order, state, onShowDetails }: NothingToPayProps) => {
  const { t } = useTranslation();
  const hasFacts = state === 'declared' || state === 'unsigned' || state === 'paid';
  return (
    <TransferNotice state={state}>
      {state === 'unread' && order.onRetry && (
        <Button
          alignSelf="stretch"
          label={t('common.retry')}
          accessibilityLabel="retry"
          onPress={order.onRetry}
        />
      )}
      {hasFacts && (
        <TransferFacts
          code={order.packageIdWithoutRefix}
          codeName={t(nameOfCode(order))}
          createdAt={order.created_at}
          amount={order.amount}
        />
      )}
      {state === 'declared' && (
        <>
          <WLink
            label={t('bank_transfer.see_transfer_details')}
            testID="see-transfer-details"
            onPress={onShowDetails}
          />
          <WBankTransferNotes alignSelf="stretch" />
        </>
      )}
      {(state === 'declared' || state === 'cancelled') && <SupportLinks />}
    </TransferNotice>
  );
};

/** The way on from an order that needs no transfer any more, at the bottom of the screen. */
export const WayOn = ({ order, state }: Pick<NothingToPayProps, 'order' | 'state'>) => {
  const { t } = useTranslation();
  if (state === 'unsigned')
    return (
      <WSubmitButton
        label={t('bank_transfer.sign')}
        accessibilityLabel="sign_contract"
        onPress={order.onPressConfirm}
      />
    );
  if (state === 'paid' || state === 'covered')
    return (
      <WSubmitButton label={t('bank_transfer.done')} accessibilityLabel="done" onPress={order.onPressX} />
    );
  return null;
};
