import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Box, HStack, Text, WButton, WLink } from '@/libs/ui';
import type { GuideStatus } from '../../logic/guide/steps';
import { GuideStep } from './GuideStep';

interface GuideCardSectionInfoProps {
  status?: GuideStatus;
  title: string;
  description: string;
  /** What was chosen: a name for it, and its value. */
  chosen: { title: string; label: string; value: string };
  /** In dong. */
  amount?: number;
  onPressSelect: () => void;
  onPressAgainOption?: () => void;
}

const ID = 'home_guide_card';

const Value = ({ label, value }: { label: string; value: string }) => (
  <Box flex={1} alignItems="center">
    <Text size={12} lineHeight={18} color={themeColors.text60}>
      {label}
    </Text>
    <Text bold numberOfLines={1}>
      {value}
    </Text>
  </Box>
);

/** The step in which the customer chooses a product. */
export const GuideCardSectionInfo = ({
  status = 'new',
  title,
  description,
  chosen,
  amount = 0,
  onPressSelect,
  onPressAgainOption,
}: GuideCardSectionInfoProps) => {
  const { t } = useTranslation();
  if (status === 'new') {
    return (
      <GuideStep
        title={title}
        description={description}
        action={
          <WButton
            label={t('home_guide_card.choose')}
            onPress={onPressSelect}
            testID={`${ID}.choose.touch_area`}
          />
        }
      />
    );
  }
  const again = onPressAgainOption && (
    <WLink
      label={t('home_guide_card.choose_again')}
      onPress={onPressAgainOption}
      testID={`${ID}.choose_again.touch_area`}
    />
  );
  return (
    <GuideStep isDone title={chosen.title} action={again}>
      <HStack marginTop={12} paddingVertical={10} borderRadius={12} backgroundColor={themeColors.primary5}>
        <Value label={chosen.label} value={chosen.value} />
        <Box width={1} backgroundColor={themeColors.primary10} />
        <Value
          label={t('home_guide_card.amount')}
          value={amount > 0 ? formatNumber(amount, { showCurrency: true }) : '---'}
        />
      </HStack>
    </GuideStep>
  );
};
