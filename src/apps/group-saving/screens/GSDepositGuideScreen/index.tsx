import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDayInVietnam, formatLastDay, inDong } from '@/core/utils';
import {
  Box,
  Center,
  NavigationBar,
  RichText,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WSubmitButton,
} from '@/libs/ui';

const ID = 'gs_deposit_guide_screen';
const UNKNOWN = '---';

type Line = readonly [text: string, values?: Record<string, string | number>];

const Step = ({ number, isLast, of: [text, values] }: { number: number; isLast: boolean; of: Line }) => (
  <Box flexDirection="row">
    <Box alignItems="center">
      <Center width={28} height={28} borderRadius={14} backgroundColor={themeColors.primary100}>
        <Text bold color={themeColors.iconInButton}>
          {number}
        </Text>
      </Center>
      {isLast ? null : (
        <Box
          flex={1}
          minHeight={20}
          marginVertical={4}
          borderLeftWidth={1}
          borderStyle="dashed"
          borderColor={themeColors.primary100}
        />
      )}
    </Box>
    <RichText text={text} values={values} flex={1} marginLeft={12} marginTop={3} marginBottom={16} />
  </Box>
);

/** How paying into a group works, before the amount is asked for. */
export const GSDepositGuideScreen = () => {
  const { t } = useTranslation();
  const info = useAppSelector(({ gs }) => gs.gsDepositInformation) ?? {};
  const { minDeposit, maxDeposit, groupSize = UNKNOWN } = info;
  const steps: Line[] = [
    minDeposit === maxDeposit
      ? ['deposit.guide_1', { amount: inDong(minDeposit) }]
      : ['deposit.guide_1_min_max', { minAmount: inDong(minDeposit), maxAmount: inDong(maxDeposit) }],
    ['deposit.guide_2'],
    ['deposit.guide_3', { startDateString: formatDayInVietnam(info.campaignStartDate) || UNKNOWN }],
  ];
  const notes: Line[] = [
    ['deposit.note_1', { campaignEndDate: formatLastDay(info.groupCreationEndDate) || UNKNOWN }],
    ['deposit.note_2', { groupSize }],
    ['deposit.note_3'],
  ];
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('deposit.deposit_title')} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        {steps.map((step, index) => (
          <Step key={step[0]} number={index + 1} isLast={index === steps.length - 1} of={step} />
        ))}
        <Box marginTop={8} padding={16} borderRadius={12} backgroundColor={themeColors.warning10}>
          <Text bold>{t('deposit.note')}</Text>
          {notes.map(([text, values]) => (
            <Box key={text} flexDirection="row" marginTop={8}>
              <Text marginRight={8}>•</Text>
              <RichText text={text} values={values} flex={1} />
            </Box>
          ))}
        </Box>
      </ScrollView>
      <WSubmitButton
        label={t('common.continue')}
        accessibilityLabel="continue"
        testIDScreen={ID}
        onPress={() => navigate('GSDepositInputScreen')}
      />
    </Box>
  );
};
