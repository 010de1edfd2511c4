import { CheckboxCheckedIcon } from '@/assets/icons/CheckboxCheckedIcon';
import { CheckboxIcon } from '@/assets/icons/CheckboxIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, inDong } from '@/core/utils';
import { Box, Button, Caption, HStack, Text, TouchArea, WRewardSwitch } from '@/libs/ui';
import type { PackageDetail } from '../../api/packages';
import { Line, PlainCard } from '../../components/Card';
import { isFar, isPast } from '../../logic/dues';
import { usePayment } from './usePayment';

interface DueProps {
  name: string;
  date: string | null;
  amount: number | null;
  isChosen: boolean;
  onPress: () => void;
  testID: string;
}

const Due = ({ name, date, amount, isChosen, onPress, testID }: DueProps) => {
  const { t } = useTranslation();
  const isOverdue = isPast(date);
  return (
    <TouchArea
      flexDirection="row"
      alignItems="center"
      gap={12}
      isTicked={isChosen}
      onPress={onPress}
      testID={testID}
      label={name}
    >
      {isChosen ? (
        <CheckboxIcon color={themeColors.primary100} />
      ) : (
        <CheckboxCheckedIcon color={themeColors.text40} />
      )}
      <Box flex={1}>
        <Text semiBold>{name}</Text>
        <Caption color={isOverdue ? themeColors.destructiveText : undefined}>
          {t(isOverdue ? 're_package_detail.overdue_since' : 're_package_detail.due_on', {
            date: formatDate(date),
          })}
        </Caption>
      </Box>
      <Text bold>{inDong(amount)}</Text>
    </TouchArea>
  );
};

interface PaymentProps {
  detail: PackageDetail;
  /** Reads the package again. */
  reload: () => void;
  testIDScreen: string;
}

/** The next instalment and fee, which are paid each by itself or together. */
export const Payment = ({ detail, reload, testIDScreen }: PaymentProps) => {
  const { t } = useTranslation();
  const { installment, fee, pays, toggle, ...payment } = usePayment(detail, reload);
  if (!installment && !fee) return null;
  if (payment.isUnclear)
    return (
      <PlainCard>
        <Text bold>{t('re_package_detail.unclear_title')}</Text>
        <Text color={themeColors.text70}>{t('re_package_detail.unclear_description')}</Text>
        <Button
          label={t('re_package_detail.reload')}
          accessibilityLabel="reload"
          testIDScreen={testIDScreen}
          onPress={() => {
            payment.endUnclear();
            reload();
          }}
        />
      </PlainCard>
    );
  const isNear = [installment, fee].some((due) => due && !isFar(due.date));
  const feeYear = (detail.management_fee_schedule ?? []).findIndex(({ id }) => id === fee?.id) + 1;
  return (
    <PlainCard>
      <Text bold size={16} lineHeight={24}>
        {t(isNear ? 're_package_detail.to_pay' : 're_package_detail.next')}
      </Text>
      {installment ? (
        <Due
          name={t('re_package_detail.installment')}
          {...installment}
          isChosen={pays.installment}
          onPress={() => toggle('installment')}
          testID={`${testIDScreen}.pay_installment.touch_area`}
        />
      ) : null}
      {fee ? (
        <Due
          name={t('re_package_detail.management_fee', { value: feeYear })}
          {...fee}
          isChosen={pays.fee}
          onPress={() => toggle('fee')}
          testID={`${testIDScreen}.pay_fee.touch_area`}
        />
      ) : null}
      {payment.reward > 0 ? (
        <WRewardSwitch
          balance={payment.reward}
          isUsed={payment.usesReward}
          onChange={payment.setUsesReward}
          paddingHorizontal={0}
          testIDScreen={testIDScreen}
        />
      ) : null}
      <Line />
      <HStack>
        <Text color={themeColors.text70}>{t('re_package_detail.total')}</Text>
        <Text bold size={18} lineHeight={26} color={themeColors.primary100}>
          {inDong(payment.due)}
        </Text>
      </HStack>
      <Button
        label={t('re_package_detail.pay')}
        accessibilityLabel="pay"
        testIDScreen={testIDScreen}
        loading={payment.isSending}
        onPress={() => void payment.pay()}
      />
    </PlainCard>
  );
};
