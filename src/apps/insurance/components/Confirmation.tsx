import { useState } from 'react';
import type { InsurancePlanOffer } from '@/core/insurance';
import { useWhile } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  TSPopupMessage,
  WFacts,
  WPaymentMethods,
  WSubmitButton,
  WTotalLine,
  WUnclearResult,
  usePaymentMethod,
} from '@/libs/ui';
import { defaultStart, endOfCover, momentOfCover } from '../logic/cover';
import { useForm, yearsOf, type VehicleKind } from '../logic/kinds';
import { useConfirmation } from '../logic/useConfirmation';

interface ConfirmationProps {
  kind: VehicleKind;
  insurancePlan: InsurancePlanOffer;
  /** The premium, in dong. */
  paymentAmount: number;
  type?: 'renew';
  testIDScreen: string;
}

const TEXTS = 'insurance.information_confirmation';

/** What is bought, as the form says it. */
const Summary = ({ kind, insurancePlan }: Pick<ConfirmationProps, 'kind' | 'insurancePlan'>) => {
  const { t } = useTranslation();
  const form = useForm(kind);
  const [usualStart, setUsualStart] = useState(defaultStart);
  // It counts from the press that buys.
  useWhile(!form.effectiveDate, () => setUsualStart(defaultStart()));
  const start = form.effectiveDate ?? usualStart;
  const vehicle = [form.vehicleBrand, form.vehicleType?.name, form.vehicleSeat?.name];
  return (
    <WFacts
      facts={[
        [t('common.product'), insurancePlan.name],
        [t(`${TEXTS}.insurer`), insurancePlan.insurerPlan.insurer?.name],
        [t(`${TEXTS}.owner`), form.vehicleOwnerName],
        [t(`${TEXTS}.vehicle`), vehicle.filter(Boolean).join(', ')],
        form.licensePlates
          ? [t(`${TEXTS}.plate`), form.licensePlates]
          : [t(`${TEXTS}.engine`), form.engineNumber],
        [t(`${TEXTS}.chassis`), form.chassisNumber],
        [
          t(`${TEXTS}.period`),
          `${momentOfCover(start)} - ${momentOfCover(endOfCover(start, yearsOf(kind, form)))}`,
        ],
        [t(`${TEXTS}.email`), form.email],
      ]}
    />
  );
};

/** The last look at a policy: how it is paid, and the press that buys it. */
export const Confirmation = ({ testIDScreen, ...purchase }: ConfirmationProps) => {
  const { t } = useTranslation();
  const { paymentAmount } = purchase;
  const { ways, readBalance } = usePaymentMethod({ paymentAmount });
  const { method } = ways;
  const { onPressConfirm, isPlacing, isUnclear, findOut, notice } = useConfirmation({
    ...purchase,
    readBalance,
  });
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t(`${TEXTS}.title`)} testIDScreen={testIDScreen} />
      {isUnclear ? (
        <WUnclearResult
          title={t(`${TEXTS}.unclear_title`)}
          description={t(`${TEXTS}.unclear_description`)}
          label={t(`${TEXTS}.see_history`)}
          accessibilityLabel="see_history"
          testIDScreen={testIDScreen}
          onPress={findOut}
        />
      ) : (
        <>
          <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
            <Summary {...purchase} />
            <WPaymentMethods {...ways} isFixed={isPlacing} marginTop={20} testIDScreen={testIDScreen} />
          </ScrollView>
          <WSubmitButton
            separateLine
            header={
              <WTotalLine
                label={t(`${TEXTS}.total`)}
                amount={inDong(paymentAmount)}
                testID={`${testIDScreen}.due.text`}
              />
            }
            label={t('common.confirm')}
            accessibilityLabel="confirm"
            loading={isPlacing}
            disabled={!method}
            testIDScreen={testIDScreen}
            onPress={() => method && void onPressConfirm(method)}
          />
        </>
      )}
      <TSPopupMessage {...notice} />
    </Box>
  );
};
