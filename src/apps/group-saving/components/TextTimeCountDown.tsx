import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useCountdown } from '@/core/utils';
import { HStack, Text } from '@/libs/ui';

const HOUR = 3600;
const DAY = 24 * HOUR;

/** The days and hours that are left for paying in. */
export const TextTimeCountDown = ({ endDate }: { endDate?: string | null }) => {
  const { t } = useTranslation();
  const left = useCountdown(endDate);
  const days = Math.floor(left / DAY);
  const hours = Math.floor((left % DAY) / HOUR);
  return (
    <HStack marginTop={8}>
      <Text color={themeColors.text70}>{t('group_details.time_left_deposit_label')}</Text>
      <Text bold color={themeColors.primary100}>
        {t('group_details.time_left_deposit_value', { days, hours })}
      </Text>
    </HStack>
  );
};
