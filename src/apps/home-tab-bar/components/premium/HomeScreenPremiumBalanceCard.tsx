import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { StyleSheet } from 'react-native';
import { BalancePremiumBackground } from '@/assets/images/BalancePremiumBackground';
import { navigate } from '@/core/navigation';
import { t, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Button,
  Center,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  WPlaceholderAmounts,
} from '@/libs/ui';
import { interestColor, useBalance } from '../../logic/useBalance';
import { HideSwitch } from '../balance/HideSwitch';
import { LeftOut } from '../balance/LeftOut';
import { UnknownAmounts } from '../balance/UnknownAmounts';
import { BADGE_HEIGHT, TierBadge } from './TierBadge';

const onGoToSavingPortfolio = () => navigate('SavingPortfolioScreen');
const handleQuickFlow = () => navigate('TSSavingInputScreen', { quickFlow: true, source: 'saving_home' });

const Amounts = ({ hasWayOn }: { hasWayOn: boolean }) => {
  const { isFirstLoad, isUnknown, isHidden, total, interest, totalText, interestText, without } =
    useBalance();
  if (isFirstLoad) return <WPlaceholderAmounts height={34} />;
  if (isUnknown) return <UnknownAmounts />;
  return (
    <>
      <Box flexDirection="row" alignItems="center" marginTop={4}>
        <Text bold size={24} lineHeight={34} flexShrink={1} numberOfLines={1} adjustsFontSizeToFit>
          {totalText}
        </Text>
        {hasWayOn ? (
          <TouchArea
            testID="go-to-portfolio"
            spokenLabel={t('common.detail')}
            marginLeft={12}
            onPress={onGoToSavingPortfolio}
          >
            <Center width={26} height={26} borderRadius={13} backgroundColor={themeColors.primary20}>
              <CaretRightIcon size={14} weight="bold" color={themeColors.primary100} />
            </Center>
          </TouchArea>
        ) : null}
      </Box>
      {total === 0 ? null : (
        <Text
          bold
          size={16}
          lineHeight={24}
          color={isHidden ? themeColors.text100 : interestColor(interest, themeColors.primary100)}
        >
          {interestText}
        </Text>
      )}
      <LeftOut partners={without} />
    </>
  );
};

/** The premium customer's balance; the portfolio tab shows it without the tier. */
export const HomeScreenPremiumBalanceCard = ({ hideTier = false }: { hideTier?: boolean }) => {
  const { t } = useTranslation();
  return (
    <Box marginHorizontal={SCREEN_PADDING_HORIZONTAL} paddingTop={hideTier ? 0 : BADGE_HEIGHT / 2}>
      <Box
        borderRadius={20}
        overflow="hidden"
        paddingTop={hideTier ? 24 : 36}
        paddingHorizontal={20}
        paddingBottom={20}
      >
        <Box style={StyleSheet.absoluteFill}>
          <BalancePremiumBackground preserveAspectRatio="none" />
        </Box>
        <Box flexDirection="row" alignItems="center" justifyContent="space-between">
          <Text color={themeColors.text100}>{t('home.invested_card_title')}</Text>
          <HideSwitch testID="hide-balance" color={themeColors.text100} />
        </Box>
        <Amounts hasWayOn={!hideTier} />
        <Button label={t('home.invested_sa_card_button_label')} marginTop={16} onPress={handleQuickFlow} />
      </Box>
      {hideTier ? null : (
        <Box position="absolute" top={0} left={0} right={0} alignItems="center">
          <TierBadge />
        </Box>
      )}
    </Box>
  );
};
