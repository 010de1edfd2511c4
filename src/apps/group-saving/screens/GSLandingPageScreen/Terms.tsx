import { useInterestRateString, useTermString } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDayInVietnam, formatLastDay, formatNumber, formatNumber2VietnameseString } from '@/core/utils';
import { Box, type Fact, HStack, RichText, Text, WFacts, WInfoBox } from '@/libs/ui';
import type { CampaignTerms } from '../../api/campaign';
import { risePerMember } from '../../logic/tiers';

interface TermsProps {
  terms: CampaignTerms;
}

const Rates = ({ terms: { product, groupTiers } }: TermsProps) => {
  const { t } = useTranslation();
  const startRate = product?.interestRates?.[0]?.interestRate ?? 0;
  const { highestRate, rise } = risePerMember(startRate, groupTiers);
  const gap = formatNumber(rise, { showSign: 'always' });
  return (
    <WInfoBox paddingVertical={16} marginBottom={12}>
      <HStack>
        <Text color={themeColors.text70}>{t('gs_landing_page.start_interest')}</Text>
        <Text color={themeColors.text70}>{t('gs_landing_page.max_interest')}</Text>
      </HStack>
      <HStack marginTop={4}>
        <Text bold size={18} lineHeight={26}>
          {useInterestRateString(startRate)}
        </Text>
        <Text bold size={18} lineHeight={26} color={themeColors.primary100}>
          {useInterestRateString(highestRate)}
        </Text>
      </HStack>
      <Box marginTop={12} padding={12} borderRadius={12} backgroundColor={themeColors.primary10}>
        <Text bold color={themeColors.primary100}>
          {t('gs_landing_page.tier_note_title', { gap })}
        </Text>
        <RichText text="gs_landing_page.tier_note_description" color={themeColors.text80} />
      </Box>
    </WInfoBox>
  );
};

/** What a campaign asks for, and what it pays. */
export const Terms = ({ terms }: TermsProps) => {
  const { t } = useTranslation();
  const { hasTiers, groupSize, minAmount, maxAmount, product } = terms;
  const rate = product?.interestRates?.[0]?.interestRate;
  const interest = formatNumber((rate ?? 0) * 100);
  const range = [minAmount, maxAmount].map((amount) => formatNumber2VietnameseString(amount ?? 0));
  const opens = formatDayInVietnam(terms.groupCreationStartDate, { format: 'DD/MM' });
  const rows: Fact[] = [
    [
      t(hasTiers ? 'gs_landing_page.section_1_label_1_tier' : 'gs_landing_page.section_1_label_1'),
      t('gs_landing_page.size', { count: groupSize ?? 0 }),
    ],
    [
      t('gs_landing_page.section_1_label_2'),
      t('gs_landing_page.duration', {
        duration: product?.duration ?? undefined,
        term: useTermString(product?.duration),
      }),
    ],
    ...(hasTiers
      ? []
      : [
          [
            t('gs_landing_page.section_1_label_3'),
            typeof rate === 'number' ? t('gs_landing_page.interest', { interest }) : '--',
          ] as const,
        ]),
    [t('gs_landing_page.section_1_label_4'), `${range.join(' - ')}/${t('gs_landing_page.people')}`],
    [t('gs_landing_page.section_1_label_5'), `${opens} - ${formatLastDay(terms.groupCreationEndDate)}`],
  ];
  return (
    <>
      {hasTiers ? <Rates terms={terms} /> : null}
      <WFacts facts={rows} />
    </>
  );
};
