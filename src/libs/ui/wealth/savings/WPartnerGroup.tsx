import { memo } from 'react';
import { useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { Text } from '../../atoms/Text';

const LOGOS = 'static/mavelo-apps-v2/home-saving-screen';
const PARTNERS = [
  { id: 'acbc', logo: fromCDN(`${LOGOS}/logo-acbc.png`), text: 'sa_home.partner_acbc' },
  { id: 'bidv', logo: fromCDN(`${LOGOS}/logo-bidv.png`), text: 'sa_home.partner_bidv' },
] as const;

/** Who looks after the customers' savings. */
export const WPartnerGroup = memo(({ testIDScreen = '' }: { testIDScreen?: string }) => {
  const { t } = useTranslation();
  const isPremium = useIsPremium();
  return (
    <Box testID={`${testIDScreen}.partner_group.box`}>
      <Text bold size={16} lineHeight={24}>
        {t('sa_home.saving_protected_by')}
      </Text>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" marginTop={12}>
        {PARTNERS.map(({ id, logo, text }) => (
          <Box
            key={id}
            testID={`${testIDScreen}.partner_${id}.box`}
            width="48%"
            alignItems="center"
            padding={16}
            borderRadius={12}
            backgroundColor={themeColors.surfacePrimary}
          >
            <Box
              paddingHorizontal={12}
              borderRadius={8}
              backgroundColor={isPremium ? themeColors.white : undefined}
            >
              <Image source={{ uri: logo }} width={96} height={40} resizeMode="contain" useFastImage />
            </Box>
            <Text size={12} lineHeight={18} marginTop={8} textAlign="center" color={themeColors.text70}>
              {t(text)}
            </Text>
          </Box>
        ))}
      </Box>
    </Box>
  );
});
