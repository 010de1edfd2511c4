import { useInterestRateString, useTermString } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDayInVietnam, formatNumber, inDong } from '@/core/utils';
import { Box, type Fact, Text, WFacts } from '@/libs/ui';
import type { WaitingGroup } from '../../api/groups';
import { GSCover } from '../../components/GSCover';
import { GSMemberListing } from '../../components/GSMemberListing';
import { TextTimeCountDown } from '../../components/TextTimeCountDown';
import { nextTier } from '../../logic/tiers';

interface SummaryProps {
  group: WaitingGroup;
  rate?: number;
  savers: number;
  /** What the customer has paid in. */
  saved?: number | null;
  testIDScreen: string;
}

/** How many friends the next rate takes. */
const NextTier = ({ group: { campaign }, savers }: Pick<SummaryProps, 'group' | 'savers'>) => {
  const { t } = useTranslation();
  const next = nextTier(campaign?.groupTiers, savers);
  if (!next) return null;
  return (
    <Box marginTop={12} padding={12} borderRadius={12} backgroundColor={themeColors.primary10}>
      <Text color={themeColors.primary100}>
        {t('group_details.next_tier', {
          count: (next.minThreshold ?? 0) - savers,
          rate: formatNumber((next.matureInterestRate ?? 0) * 100, { decimalCount: 2 }),
        })}
      </Text>
    </Box>
  );
};

/** Who is in the group by now, and what it is going to be. */
export const Summary = ({ group, rate, savers, saved, testIDScreen }: SummaryProps) => {
  const { t } = useTranslation();
  const { campaign, members = [], size } = group;
  const rows: Fact[] = [
    [t('group_details.campaign_name'), campaign?.name],
    [t('group_details.profit'), useInterestRateString(rate)],
    [t('common.term'), useTermString(campaign?.product?.duration)],
    [t('group_details.start_date'), formatDayInVietnam(campaign?.startDate)],
    [t('group_details.own_amount'), inDong(saved)],
  ];
  return (
    <>
      <GSCover image={group.image} borderRadius={16} />
      <Text bold size={20} lineHeight={28} marginTop={16}>
        {group.name}
      </Text>
      <TextTimeCountDown endDate={group.endDate} />
      <NextTier group={group} savers={savers} />
      <Text bold size={16} lineHeight={24} marginTop={24}>
        {t('group_details.members', { count: members?.length ?? 0, size: size ?? 0 })}
      </Text>
      <GSMemberListing
        members={members ?? []}
        hasTier={!!campaign?.hasTiers}
        testIDScreen={testIDScreen}
        padding={16}
        borderRadius={16}
        backgroundColor={themeColors.surfacePrimary}
      />
      <WFacts marginTop={16} facts={rows} />
    </>
  );
};
