import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { CopyIcon } from 'phosphor-react-native/src/icons/Copy';
import { QrCodeIcon } from 'phosphor-react-native/src/icons/QrCode';
import { navigate, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { Box, SCREEN_PADDING_HORIZONTAL, ScrollView, Text, TouchArea } from '@/libs/ui';
import { SAHeader } from '../../components/SAHeader';
import { useOrderUntilPaid } from '../../logic/useOrderUntilPaid';
import type { PaymentRoad } from '../../paymentRoutes';

const ROADS = [
  {
    method: 'qr',
    Icon: QrCodeIcon,
    title: 'onboarding_sa_payment.using_qr_code',
    description: 'onboarding_sa_payment.using_qr_code_desc',
  },
  {
    method: 'copy',
    Icon: CopyIcon,
    title: 'onboarding_sa_payment.copy_payment_info',
    description: 'onboarding_sa_payment.copy_payment_info_desc',
  },
] as const;

const RoadCard = ({ road, onPress }: { road: (typeof ROADS)[number]; onPress: () => void }) => {
  const { t } = useTranslation();
  const { method, Icon, title, description } = road;
  return (
    <TouchArea
      testID={`onboarding_sa_payment_screen.${method}.touch_area`}
      flexDirection="row"
      alignItems="center"
      gap={16}
      padding={16}
      borderRadius={16}
      borderWidth={1}
      borderColor={themeColors.wInfoBoxBorder}
      backgroundColor={themeColors.surfacePrimary}
      onPress={onPress}
    >
      <Box
        width={48}
        height={48}
        borderRadius={24}
        alignItems="center"
        justifyContent="center"
        backgroundColor={themeColors.primary10}
      >
        <Icon size={24} color={themeColors.primary100} />
      </Box>
      <Box flex={1} gap={4}>
        <Text bold size={16} lineHeight={24}>
          {t(title)}
        </Text>
        <Text color={themeColors.text70}>{t(description)}</Text>
      </Box>
      <CaretRightIcon size={16} color={themeColors.text40} />
    </TouchArea>
  );
};

/** The order exists; the customer chooses how to make its transfer, and may come back to choose again. */
export const OnboardingSAPaymentScreen = () => {
  const { id, type } = useRouteParams('OnboardingSAPaymentScreen');
  useOrderUntilPaid({ id, type });
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const productType = useAppSelector(({ onboardingV2 }) => onboardingV2.productType);
  const choose = (method: PaymentRoad) => {
    logEvent('select_payment_method', { payment_method: method === 'copy' ? 'bank_info' : 'qr' });
    navigate('OnboardingSAPaymentDetailScreen', { method, id, type });
  };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <SAHeader type={productType} step="payment" />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, paddingTop: 24, gap: 16 }}>
        <Box gap={4}>
          <Text bold size={20} lineHeight={28}>
            {t('onboarding_sa_payment.choose_payment_method')}
          </Text>
          <Text color={themeColors.text70}>{t('onboarding_sa_payment.choose_payment_method_desc')}</Text>
        </Box>
        {ROADS.map((road) => (
          <RoadCard key={road.method} road={road} onPress={() => choose(road.method)} />
        ))}
      </ScrollView>
    </Box>
  );
};
