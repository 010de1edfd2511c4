import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import { useInterestRateString } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDayInVietnam, formatNumber, inDong } from '@/core/utils';
import { Box, Caption, Center, Collapsible, HStack, Text } from '@/libs/ui';
import type { PackageGroup, SavingsPackage } from '../../api/packages';

const NO_DATE = '---';

type PackageItemProps = Pick<
  SavingsPackage,
  'package_id' | 'balance' | 'interest_starting_date' | 'maturity_date'
> & { testID: string };

export const PackageItem = (props: PackageItemProps) => {
  const { package_id, balance, interest_starting_date, maturity_date, testID } = props;
  const { t } = useTranslation();
  return (
    <Box marginTop={12} testID={testID}>
      <HStack>
        <Text semiBold>{`TICHLUY-${package_id}`}</Text>
        <Text semiBold>{inDong(balance)}</Text>
      </HStack>
      <Caption>{`${t('fs_distribution.start_date')}: ${formatDayInVietnam(interest_starting_date) || NO_DATE}`}</Caption>
      <Caption>{`${t('fs_distribution.maturity_date')}: ${formatDayInVietnam(maturity_date) || NO_DATE}`}</Caption>
    </Box>
  );
};

type AccountItemProps = Pick<PackageGroup, 'percent' | 'net_interest_rate' | 'pkgs' | 'total_balance'> & {
  color: string;
  accessibilityLabel: string;
  testIDScreen: string;
};

interface HeaderProps extends AccountItemProps {
  isOpen: boolean;
}

const Header = ({ percent, net_interest_rate, pkgs, total_balance, color, isOpen }: HeaderProps) => {
  const { t } = useTranslation();
  const rate = useInterestRateString(net_interest_rate);
  return (
    <Box flexDirection="row" alignItems="center">
      <Center width={44} height={44} borderRadius={22} borderWidth={2} borderColor={color}>
        <Text bold size={12} color={color}>
          {`${formatNumber((percent ?? 0) * 100, { maxDecimalCount: 0, decimalCount: 0 })}%`}
        </Text>
      </Center>
      {/* On a small phone billions stand below their rate. */}
      <Box
        flex={1}
        flexDirection="row"
        flexWrap="wrap"
        alignItems="center"
        justifyContent="space-between"
        columnGap={12}
        marginLeft={12}
        marginRight={8}
      >
        <Box>
          <Text bold>{rate}</Text>
          <Caption>{t('fs_distribution.accounts', { count: pkgs?.length ?? 0 })}</Caption>
        </Box>
        <Text bold>{inDong(total_balance)}</Text>
      </Box>
      <Box transform={[{ rotate: isOpen ? '180deg' : '0deg' }]}>
        <CaretDownIcon size={14} color={themeColors.text60} />
      </Box>
    </Box>
  );
};

/** The packages of one rate. */
export const AccountItem = (props: AccountItemProps) => {
  const { pkgs, accessibilityLabel, testIDScreen } = props;
  return (
    <Box padding={16} marginTop={12} borderRadius={12} backgroundColor={themeColors.surfacePrimary}>
      <Collapsible
        accessibilityLabel={accessibilityLabel}
        testIDScreen={testIDScreen}
        title={(isOpen) => <Header {...props} isOpen={isOpen} />}
        content={() => (
          <Box marginTop={12} borderTopWidth={1} borderTopColor={themeColors.primary10}>
            {(pkgs ?? []).map((pack, index) => (
              <PackageItem key={pack.id} {...pack} testID={`${testIDScreen}.package_item_${index}.box`} />
            ))}
          </Box>
        )}
      />
    </Box>
  );
};
