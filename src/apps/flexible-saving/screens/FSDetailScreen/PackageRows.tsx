import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDayInVietnam, formatNumber, inDong, readStateOf } from '@/core/utils';
import { Box, Caption, HStack, Text, WListState, WPlaceholder } from '@/libs/ui';
import type { SavingsPackage } from '../../api/packages';
import { useSavingContext } from '../../logic/SavingContext';

interface PackageRowsProps {
  amountOf: (pack: SavingsPackage) => number | null | undefined;
  isShown?: (pack: SavingsPackage) => boolean;
  color?: string;
}

const percent = (rate?: number | null) => formatNumber((rate ?? 0) * 100, { decimalCount: 2 });

/** One figure of every package, with its rate and first day. */
export const PackageRows = ({ amountOf, isShown = () => true, color }: PackageRowsProps) => {
  const { t } = useTranslation();
  const {
    distributedPackages: groups,
    loadingDistributedPackages,
    getDistributedPackages,
  } = useSavingContext();
  if (!groups) {
    return (
      <WListState
        state={readStateOf(groups, loadingDistributedPackages)}
        what={t('fs_distribution.packages')}
        placeholder={<WPlaceholder />}
        onRetry={() => void getDistributedPackages()}
        marginTop={16}
        testIDScreen="fs_detail_screen"
      />
    );
  }
  return groups.flatMap(({ net_interest_rate, pkgs }) =>
    (pkgs ?? []).filter(isShown).map((pack) => (
      <Box
        key={pack.id}
        marginTop={12}
        paddingTop={12}
        borderTopWidth={1}
        borderTopColor={themeColors.primary10}
      >
        <HStack>
          <Text color={themeColors.text70}>
            {t('fs_detail.total_saving_section.interest', { percent: percent(net_interest_rate) })}
          </Text>
          <Text semiBold color={color}>
            {inDong(amountOf(pack))}
          </Text>
        </HStack>
        <Caption>
          {t('fs_detail.total_saving_section.start_date', {
            date: formatDayInVietnam(pack.interest_starting_date) || '--',
          })}
        </Caption>
      </Box>
    )),
  );
};
