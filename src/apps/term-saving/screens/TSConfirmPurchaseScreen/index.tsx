import { expectedEnd } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLatest } from '@/core/utils';
import {
  Box,
  HStack,
  NavigationBar,
  Text,
  WInfoBox,
  WLink,
  WPaymentConfirmation,
  WPaymentMethods,
  WUnclearResult,
  TSPopupMessage,
  useChoiceSheet,
} from '@/libs/ui';
import { TSGiftCard } from '../../components/rollover/gifts';
import { TSRolloverProduct } from '../../components/rollover/TSRolloverProduct';
import { useTSRolloverGift } from '../../logic/useRolloverGift';
import { Summary } from './Summary';
import { useConfirmPurchase } from './useConfirmPurchase';

const ID = 'ts_confirm_purchase_screen';

type Purchase = ReturnType<typeof useConfirmPurchase>;

const Settlement = ({ settlement, product, amount, isPlacing }: Purchase) => {
  const { t } = useTranslation();
  const nextTerm = expectedEnd(product?.matureInterestRate?.duration);
  const gift = useTSRolloverGift().getFirstRolloverBonus(nextTerm);
  const { option, options, setOption, openOptions } = settlement;
  const sheet = useChoiceSheet(setOption);
  // What is read for it may come when the order is being sent as it was confirmed.
  const open = useLatest(() => isPlacing || sheet.open());
  return (
    <>
      <WInfoBox marginTop={12} paddingVertical={12}>
        <HStack>
          <Text color={themeColors.text70}>{t('ts_confirm_purchase_screen.at_maturity')}</Text>
          <WLink
            label={t('ts_confirm_purchase_screen.change')}
            disabled={!option || isPlacing}
            testID={`${ID}.change_settlement.touch_area`}
            onPress={() => void openOptions(() => void open.current())}
          />
        </HStack>
        <Text bold marginTop={4} testID={`${ID}.settlement.text`}>
          {option?.name ?? '--'}
        </Text>
      </WInfoBox>
      {gift ? <TSGiftCard rate={gift.bonus_rate} /> : null}
      <TSRolloverProduct
        rolloverOptionsRef={sheet.picker.ref}
        rolloverProducts={options}
        chosenOption={option}
        product={product}
        savingAmount={amount}
        accountMaturityDate={nextTerm.toISOString()}
        onChooseRolloverOption={sheet.picker.onSelect}
      />
    </>
  );
};

const Confirmation = (purchase: Purchase) => {
  const { t } = useTranslation();
  const { due, isTerm, ways, isPlacing } = purchase;
  return (
    <WPaymentConfirmation
      {...purchase}
      dueLabel={t('ts_confirm_purchase_screen.due')}
      methods={
        due > 0 ? <WPaymentMethods {...ways} isFixed={isPlacing} marginTop={20} testIDScreen={ID} /> : null
      }
      testIDScreen={ID}
    >
      <Summary {...purchase} />
      {isTerm ? <Settlement {...purchase} /> : null}
    </WPaymentConfirmation>
  );
};

/** The purchase at a glance: how it is paid, and what happens at its end. */
export const TSConfirmPurchaseScreen = () => {
  const { t } = useTranslation();
  const purchase = useConfirmPurchase();
  const { notStarted } = purchase;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('ts_confirm_purchase_screen.title')} testIDScreen={ID} />
      {purchase.isUnclear ? (
        <WUnclearResult
          title={t('ts_confirm_purchase_screen.unclear_title')}
          description={t('ts_confirm_purchase_screen.unclear_description')}
          label={t('ts_confirm_purchase_screen.see_orders')}
          accessibilityLabel="see_orders"
          testIDScreen={ID}
          onPress={purchase.seeOrders}
        />
      ) : (
        <Confirmation {...purchase} />
      )}
      <TSPopupMessage
        visible={notStarted.isVisible}
        title={t('ts_confirm_purchase_screen.not_started_title')}
        description={t('ts_confirm_purchase_screen.not_started_description')}
        buttonLabel={t('common.understood')}
        onClose={notStarted.onHide}
        onPressButton={notStarted.onHide}
      />
    </Box>
  );
};
