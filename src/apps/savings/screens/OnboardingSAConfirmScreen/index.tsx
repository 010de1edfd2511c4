import { formatInterestRateString } from '@/core/hooks';
import { calculateActualReceiveTermSaving, expectedEnd } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDayInVietnam, formatNumber } from '@/core/utils';
import {
  Box,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WInfoBox,
  WInfoBoxItem,
  WPaymentMethodSelection,
  WSubmitButton,
  WUnclearResult,
} from '@/libs/ui';
import { SAHeader } from '../../components/SAHeader';
import { usePlaceOrder } from './usePlaceOrder';

const ID = 'onboarding_sa_confirm_screen';

type Order = ReturnType<typeof usePlaceOrder>;

/** What to do when nobody knows whether there is an order. */
const Unclear = ({ seeOrders }: Pick<Order, 'seeOrders'>) => {
  const { t } = useTranslation();
  return (
    <WUnclearResult
      title={t('onboarding_sa_confirm.unclear_title')}
      description={t('onboarding_sa_confirm.unclear_description')}
      label={t('onboarding_sa_confirm.see_orders')}
      accessibilityLabel="see_orders"
      testIDScreen={ID}
      onPress={seeOrders}
    />
  );
};

/** What a term pays, and when. Whoever wants another term after it chooses that later, on the page of their savings. */
const Outcome = ({ product, amount }: Pick<Order, 'product' | 'amount'>) => {
  const { t } = useTranslation();
  const { duration = 0, interestRate = 0 } = product.matureInterestRate ?? {};
  const { netInterest } = calculateActualReceiveTermSaving({
    amount,
    feeRate: product.managementFeeRate ?? 0,
    holdingDays: duration,
    interestRate,
  });
  return (
    <>
      <WInfoBoxItem
        leftComponent={{ top: { text: t('saving_input_screen.settlement_profit') } }}
        rightComponent={{
          top: {
            text: formatNumber(netInterest, { showCurrency: true, showSign: 'always' }),
            color: themeColors.interestColor,
          },
        }}
      />
      <WInfoBoxItem
        leftComponent={{ top: { text: t('saving_input_screen.expected_end') } }}
        rightComponent={{ top: { text: formatDayInVietnam(expectedEnd(duration)) } }}
      />
      <WInfoBoxItem
        leftComponent={{ top: { text: t('onboarding_sa_confirm.at_maturity') } }}
        rightComponent={{ top: { text: t('onboarding_sa_confirm.into_flexible') } }}
      />
    </>
  );
};

const Summary = ({ product, amount }: Pick<Order, 'product' | 'amount'>) => {
  const { t, tx } = useTranslation();
  const rate = product.interestRates?.length ? product.matureInterestRate?.interestRate : 0;
  const name = product.type === 'fs' && product.name ? tx(product.name) : product.name;
  return (
    <>
      <WInfoBox>
        <WInfoBoxItem
          leftComponent={{ top: { text: t('onboarding_sa_confirm.table_1_label_1') } }}
          rightComponent={{ top: { text: name } }}
        />
        <WInfoBoxItem
          leftComponent={{ top: { text: t('onboarding_sa_confirm.table_1_label_2') } }}
          rightComponent={{ top: { text: formatInterestRateString(rate), color: themeColors.interestColor } }}
        />
      </WInfoBox>
      <WInfoBox marginTop={12}>
        <WInfoBoxItem
          leftComponent={{ top: { text: t('onboarding_sa_confirm.table_2_label_1') } }}
          rightComponent={{ top: { text: formatNumber(amount, { showCurrency: true }) } }}
        />
        {product.type !== 'fs' && product.matureInterestRate ? (
          <Outcome product={product} amount={amount} />
        ) : null}
      </WInfoBox>
    </>
  );
};

const Confirmation = ({ product, amount, setPaymentMethod, placeOrder, isPlacing, canPlace }: Order) => {
  const { t } = useTranslation();
  return (
    <>
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        <Text bold size={20} lineHeight={28} marginTop={8} marginBottom={16}>
          {t('onboarding_sa_confirm.title')}
        </Text>
        <Summary product={product} amount={amount} />
        <WPaymentMethodSelection
          marginTop={24}
          label="onboarding_sa_confirm.payment_method"
          hasFlexibleMethod={false}
          paymentAmount={amount}
          disabledBankTransferMethod={!amount}
          onChangeMethod={setPaymentMethod}
          testIDScreen={ID}
        />
      </ScrollView>
      <WSubmitButton
        label={t('common.continue')}
        accessibilityLabel="continue"
        testIDScreen={ID}
        separateLine
        loading={isPlacing}
        disabled={!canPlace}
        onPress={placeOrder}
      />
    </>
  );
};

/** The purchase at a glance; going on creates the unpaid order. */
export const OnboardingSAConfirmScreen = () => {
  const productType = useAppSelector(({ onboardingV2 }) => onboardingV2.productType);
  const order = usePlaceOrder();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <SAHeader type={productType} step="input" />
      {order.isUnclear ? <Unclear {...order} /> : <Confirmation {...order} />}
    </Box>
  );
};
