import { InfoIcon } from 'phosphor-react-native/src/icons/Info';
import { memo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openInsuranceRules } from '@/core/insurance';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { logEvent } from '@/core/tracking';
import {
  Box,
  Image,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  SCREEN_WIDTH,
  TouchArea,
  WLink,
} from '@/libs/ui';
import { ISConsAndProsTable } from './ISConsAndProsTable';

interface ISInputHeaderProps {
  bannerSource: { uri: string };
  fromScreen: 'ISAutoInputScreen' | 'ISMotorInputScreen';
  insurerId: string;
  planId: string;
  onBack: () => void;
}

const BANNER = 200;
/** The table begins on the picture, below the vehicle. */
const TABLE_FROM = 100;

/** The head of a purchase form: what is insured, the questions and the rules. */
export const ISInputHeader = memo((props: ISInputHeaderProps) => {
  const { bannerSource, fromScreen, insurerId, planId, onBack } = props;
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const type = fromScreen === 'ISAutoInputScreen' ? 'auto' : 'motor';
  const openQuestions = () => {
    logEvent(type === 'auto' ? 'insurance_auto_view_FAQs' : 'insurance_moto_view_FAQs', {
      insurerId,
      planId,
    });
    navigate('ISFAQScreen', { type });
  };
  return (
    <Box>
      <Box position="absolute" top={0} left={0} right={0}>
        <Image source={bannerSource} width={SCREEN_WIDTH} height={BANNER + top} resizeMode="cover" />
      </Box>
      <NavigationBar
        transparent
        color={themeColors.white}
        onBack={onBack}
        right={
          <TouchArea
            accessibilityLabel="faq-press"
            testID="faq-press"
            spokenLabel={t('insurance.faq_screen.title')}
            onPress={openQuestions}
          >
            <InfoIcon size={24} color={themeColors.white} />
          </TouchArea>
        }
        testIDScreen={fromScreen}
      />
      <Box
        position="relative"
        marginTop={TABLE_FROM - 56}
        paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
        gap={12}
      >
        <ISConsAndProsTable type={type} />
        <Box alignSelf="center">
          <WLink
            label={t('insurance.information_input.view_insurance_rules')}
            testID="view-insurance-rules"
            onPress={() => openInsuranceRules(fromScreen)}
          />
        </Box>
      </Box>
    </Box>
  );
});
