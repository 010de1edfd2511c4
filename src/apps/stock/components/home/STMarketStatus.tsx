import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { Config } from '@/core/config';
import { push } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { STText, TouchArea } from '@/libs/ui';
import { phaseOf } from './marketPhase';

interface Testers {
  env: string[];
  user_phone_number: string[];
}

/** For those who try out the first steps: the configuration names them. */
const useIsTester = () => {
  const { data } = useQueryDocument<Testers>(DocumentPath.stock_onboarding_tester_config);
  const phone = useAppSelector(({ user }) => user?.phone);
  return !!phone && !!data.env?.includes(Config.RN_APP_ENV) && !!data.user_phone_number?.includes(phone);
};

/** Whether the market is open, on a coloured ground. */
export const STMarketStatus = ({ status }: { status: string }) => {
  const { t } = useTranslation();
  const isTester = useIsTester();
  const { Icon, text } = phaseOf(status);
  return (
    <TouchArea
      disabled={!isTester}
      accessibilityRole={isTester ? 'button' : 'none'}
      alignSelf="center"
      flexDirection="row"
      alignItems="center"
      gap={4}
      paddingHorizontal={8}
      paddingVertical={4}
      borderRadius={100}
      backgroundColor={themeColors.white40}
      onPress={() => push('STOnboardingStockListing', { shouldRedirectToStock: false })}
    >
      <Icon size={14} weight="fill" color={themeColors.white} />
      <STText size={12} lineHeight={16} color={themeColors.white}>
        {t(text)}
      </STText>
    </TouchArea>
  );
};
