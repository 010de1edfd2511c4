import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { useEffect } from 'react';
import { ROVOVLongLogo } from '@/assets/icons/ROVOVLongLogo';
import { openDCAccountFlow } from '@/core/funds';
import { goBack, navigate, useRouteParams } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { viewIntroScreen } from '@/core/state/slices/openROVOV';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import {
  BackButton,
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WSubmitButton,
} from '@/libs/ui';

const ID = 'mf_open_dc_account_introduce_screen';
const ADVANTAGES = [
  'mf_open_dc_intro.desc_1',
  'mf_open_dc_intro.desc_2',
  'mf_open_dc_intro.desc_3',
  'mf_open_dc_intro.desc_4',
] as const;

/** What an account at the fund partner is good for. */
export const MFOpenDCAccountIntroduce = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const { fromScreen } = useRouteParams('MFOpenDCAccountIntroduce');
  useEffect(() => void dispatch(viewIntroScreen()), [dispatch]);

  const open = () => {
    openDCAccountFlow.startScreen = fromScreen;
    navigate('MFOpenDCAccount', { fromScreen });
    logEvent('mf_partner_click_open_account_intro_page', { partner: 'dc', from_screen: fromScreen });
  };

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        left={<BackButton accessibilityLabel="back" onPress={goBack} />}
        testIDScreen={ID}
        shadow={false}
      />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        <ROVOVLongLogo width={192} height={60} />
        <Text bold size={24} lineHeight={32} marginTop={24}>
          {t('mf_open_dc_intro.title')}
        </Text>
        <Box gap={16} marginTop={24}>
          {ADVANTAGES.map((advantage) => (
            <Box key={advantage} flexDirection="row" gap={12}>
              <CheckCircleIcon size={24} weight="fill" color={themeColors.primary100} />
              <Text flex={1} size={16} lineHeight={24}>
                {t(advantage)}
              </Text>
            </Box>
          ))}
        </Box>
        <Text marginTop={24} size={12} lineHeight={18} color={themeColors.text60}>
          {t('mf_open_dc_intro.note')}
        </Text>
      </ScrollView>
      <WSubmitButton
        label={t('mf_open_dc_intro.open_account')}
        accessibilityLabel="open_account"
        testIDScreen={ID}
        onPress={open}
      />
    </Box>
  );
};
