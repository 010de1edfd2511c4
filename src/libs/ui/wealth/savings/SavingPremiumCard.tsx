import { DollarCalendarPremiumIcon } from '@/assets/icons/DollarCalendarPremiumIcon';
import { PiggyBankPremiumIcon } from '@/assets/icons/PiggyBankPremiumIcon';
import { CrownIcon } from 'phosphor-react-native/src/icons/Crown';
import { useInterestRateString } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useDepositOffer } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogUserTap } from '@/core/tracking';
import { Box } from '../../atoms/Box';
import { LinearGradientBorder } from '../../atoms/LinearGradientBorder';
import { Text } from '../../atoms/Text';
import { CardContainer, CardDescription } from './SavingsCard';

const LOOKS = {
  fs: {
    Icon: PiggyBankPremiumIcon,
    badge: 'sa_home.fs.interest_rate',
    title: 'common.flexible_saving',
    lines: ['sa_home.fs.description_1', 'sa_home.fs.description_2'],
    open: () => navigate('FSDepositInputScreen'),
  },
  ts: {
    Icon: DollarCalendarPremiumIcon,
    badge: 'sa_home.ts.personal_interest_rate',
    title: 'common.term_saving',
    lines: ['sa_home.ts.personal_description_1', 'sa_home.ts.personal_description_2'],
    open: () => navigate('TSSavingInputScreen', { quickFlow: true, source: 'saving_home' }),
  },
} as const;

const Badge = ({ text, hasCrown }: { text: string; hasCrown: boolean }) => (
  <LinearGradientBorder borderRadius={8}>
    <Box
      flexDirection="row"
      alignItems="center"
      paddingHorizontal={8}
      paddingVertical={3}
      borderRadius={7}
      backgroundColor={themeColors.background700}
    >
      {hasCrown ? (
        <CrownIcon size={14} weight="fill" color={themeColors.primary100} style={{ marginRight: 4 }} />
      ) : null}
      <Text semiBold size={12} lineHeight={18} color={themeColors.primary100}>
        {text}
      </Text>
    </Box>
  </LinearGradientBorder>
);

/** A savings product on the premium home; a press starts a deposit. */
export const SavingPremiumCard = ({ type = 'fs' }: { type?: 'fs' | 'ts' }) => {
  const { t } = useTranslation();
  const logUserTap = useLogUserTap();
  const { interest_rate: rate } = useDepositOffer();
  const flexibleRate = useInterestRateString(rate);
  const { Icon, badge, title, lines, open } = LOOKS[type];
  const press = () => {
    logUserTap({
      screen_name: 'HomeScreen',
      type: '',
      button_id: 'saving_product',
      label: '',
      extraParams: { product_name: type },
    });
    open();
  };
  return (
    <CardContainer
      tapId="press-saving-card"
      testID={`home_screen.saving_premium_${type}.touch_area`}
      onPress={press}
    >
      <Box flexDirection="row" justifyContent="space-between" alignItems="center">
        <Icon width={40} height={40} />
        <Badge text={type === 'fs' && rate ? flexibleRate : t(badge)} hasCrown={type === 'fs'} />
      </Box>
      <Text bold size={16} lineHeight={24} marginTop={8}>
        {t(title)}
      </Text>
      {lines.map((line) => (
        <CardDescription key={line} value={t(line)} />
      ))}
    </CardContainer>
  );
};
