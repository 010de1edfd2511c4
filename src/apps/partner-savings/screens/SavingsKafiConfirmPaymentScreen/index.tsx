import { KafiRoundLogo } from '@/assets/images/KafiRoundLogo';
import { replaceSteps } from '@/core/navigation';
import { getProductRate, PartnerProductCode } from '@/core/partner-savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import {
  BankIcon,
  Box,
  Dialog,
  GroupTitle,
  NavigationBar,
  SavingsWrapGift,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WInfoBox,
  WSubmitButton,
  WUnclearResult,
  WFacts,
} from '@/libs/ui';
import { useTerms } from '../../logic/useTerms';
import { useSavingsOpenKafiContract } from './useSavingsOpenKafiContract';

const ID = 'savings_kafi_confirm_payment_screen';

type Contract = ReturnType<typeof useSavingsOpenKafiContract>;

/** What to do when nobody knows whether there is a contract. */
const Unclear = ({ balance }: Contract) => {
  const { t } = useTranslation();
  const isPaid = balance > 0;
  return (
    <WUnclearResult
      title={t('sa_kafi_confirm_payment.unclear_title')}
      description={t('sa_kafi_confirm_payment.unclear_description')}
      label={t(isPaid ? 'sa_kafi_confirm_payment.see_contracts' : 'sa_kafi_confirm_payment.see_pending')}
      accessibilityLabel="see-contracts"
      testIDScreen={ID}
      onPress={() =>
        replaceSteps(
          ['SavingsKafiInputScreen', 'SavingsKafiConfirmPaymentScreen'],
          isPaid ? 'SavingsKafiPortfolioScreen' : 'SCPendingTransactionsScreen',
        )
      }
    />
  );
};

/** Where the money comes from: by transfer, or from what waits at the partner. */
const PaymentMethod = ({ balance }: Contract) => {
  const { t } = useTranslation();
  const isFromAccount = balance > 0;
  return (
    <>
      <GroupTitle marginTop={24} marginBottom={12}>
        {t('sa_kafi_confirm_payment.payment_method')}
      </GroupTitle>
      <WInfoBox flexDirection="row" alignItems="center" gap={12} paddingVertical={12}>
        {isFromAccount ? <KafiRoundLogo width={40} height={40} /> : <BankIcon />}
        <Box flex={1}>
          <Text bold>
            {t(
              isFromAccount
                ? 'sa_kafi_confirm_payment.kafi_account'
                : 'sa_kafi_confirm_payment.bank_transfer',
            )}
          </Text>
          <Text color={themeColors.text70}>
            {isFromAccount
              ? t('sa_kafi_confirm_payment.kafi_account_amount', { amount: inDong(balance) })
              : t('sa_kafi_confirm_payment.free_payment')}
          </Text>
        </Box>
      </WInfoBox>
    </>
  );
};

/** Asks whoever was promised more whether the contract is still wanted. */
const OfferOver = ({ profit, contract }: { profit: string; contract: Contract }) => {
  const { t } = useTranslation();
  const { isOfferOver, closeNotice, savingsOpenKafiContract } = contract;
  return (
    <Dialog
      isVisible={isOfferOver}
      title={t('sa_kafi_confirm_payment.offer_over')}
      content={t('sa_kafi_confirm_payment.offer_over_description', { profit })}
      onClose={closeNotice}
      main={{
        label: t('sa_kafi_confirm_payment.open_without_offer'),
        accessibilityLabel: 'open_without_offer',
        onPress: () => {
          closeNotice();
          savingsOpenKafiContract();
        },
      }}
      other={{
        label: t('sa_kafi_confirm_payment.not_now'),
        accessibilityLabel: 'not_now',
        onPress: closeNotice,
      }}
      testIDScreen={ID}
    />
  );
};

const Confirmation = (contract: Contract) => {
  const { t } = useTranslation();
  const { product, isPromoted, amount, canConfirm, savingsOpenKafiContract, isPlacing } = contract;
  const { term, profit } = useTerms(product, getProductRate(product));
  return (
    <>
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        <WFacts
          facts={[
            [t('sa_kafi_confirm_payment.publisher_label'), t('sa_kafi_confirm_payment.kafi_partner')],
            [t('sa_kafi_confirm_payment.product_label'), product.name],
            [t('sa_kafi_confirm_payment.term_label'), term],
            [
              t('sa_kafi_confirm_payment.profit_label'),
              <SavingsWrapGift key="profit" hasPromotion={isPromoted}>
                <Text bold color={themeColors.primary100}>
                  {profit}
                </Text>
              </SavingsWrapGift>,
            ],
            product.code !== PartnerProductCode.KF_SEVEN && [
              t('sa_kafi_confirm_payment.settlement_method_label'),
              t(
                isPromoted
                  ? 'sa_kafi_confirm_payment.auto_renew_without_offer'
                  : 'sa_kafi_confirm_payment.auto_renew',
              ),
            ],
          ]}
        />
        <WFacts marginTop={12} facts={[[t('sa_kafi_confirm_payment.need_to_pay'), inDong(amount)]]} />
        <PaymentMethod {...contract} />
      </ScrollView>
      <WSubmitButton
        separateLine
        label={t(isPlacing ? 'common.processing' : 'common.confirm')}
        accessibilityLabel="confirm_purchase"
        testIDScreen={ID}
        loading={isPlacing}
        disabled={!canConfirm}
        onPress={savingsOpenKafiContract}
      />
      <OfferOver profit={profit} contract={contract} />
    </>
  );
};

/** The contract at a glance; confirming opens it. */
export const SavingsKafiConfirmPaymentScreen = () => {
  const { t } = useTranslation();
  const contract = useSavingsOpenKafiContract();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('sa_kafi_confirm_payment.title')} testIDScreen={ID} />
      {contract.isUnclear ? <Unclear {...contract} /> : <Confirmation {...contract} />}
    </Box>
  );
};
