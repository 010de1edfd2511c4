import { CheckIcon } from 'phosphor-react-native/src/icons/Check';
import { useMemo } from 'react';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, inDong } from '@/core/utils';
import { Box, Center, NavigationBar, SCREEN_PADDING_HORIZONTAL, ScrollView, Text, WFacts } from '@/libs/ui';
import { timelineOf, type TimelineEntry } from '../../logic/timeline';

const ID = 're_package_installment_screen';

const Row = ({ entry, id }: { entry: TimelineEntry; id: (part: string) => string }) => (
  <Box flexDirection="row" alignItems="center" gap={12} paddingVertical={8}>
    <Center
      width={20}
      height={20}
      borderRadius={10}
      backgroundColor={entry.isPaid ? themeColors.primary100 : themeColors.primary30}
    >
      {entry.isPaid ? <CheckIcon size={12} weight="bold" color={themeColors.iconInButton} /> : null}
    </Center>
    <Text testID={id('date')}>{formatDate(entry.date, { format: 'DD/MM' })}</Text>
    <Text bold flex={1} textAlign="right" testID={id('amount')}>
      {`${inDong(entry.amount ?? 0)} ${entry.note}`}
    </Text>
  </Box>
);

/** All instalments and fees of a package, year by year. */
export const REPackageInstallmentScreen = () => {
  const { t } = useTranslation();
  const detail = useAppSelector(({ re }) => re.investmentPackageDetail);
  const { amount, installments, management_fee_schedule } = detail ?? {};
  const years = useMemo(
    () =>
      timelineOf(
        { amount, installments, management_fee_schedule },
        (year) => `(${t('re_package_installment.fee_note')} ${t('common.year')} ${year})`,
      ),
    [amount, installments, management_fee_schedule, t],
  );
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('re_package_installment.title')} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, paddingBottom: 40, gap: 16 }}>
        <WFacts
          facts={[
            [t('re_package_installment.box_row_1'), inDong(amount ?? 0)],
            [
              t('re_package_installment.box_row_2'),
              t(detail?.pay_once ? 're_package_installment.pay_once' : 're_package_installment.installment'),
            ],
            [t('re_package_installment.box_row_3'), inDong(detail?.paid_amount ?? 0)],
          ]}
        />
        <Text bold size={16} lineHeight={24}>
          {t('re_package_interest.header')}
        </Text>
        {years.map(({ year, entries }) => (
          <Box key={year}>
            <Text bold color={themeColors.text70} testID={`${ID}.${year}.text`}>
              {year}
            </Text>
            {entries.map((entry, index) => (
              <Row key={index} entry={entry} id={(part) => `${ID}.${year}_${part}_${index}.text`} />
            ))}
          </Box>
        ))}
      </ScrollView>
    </Box>
  );
};
