import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { InfoIcon } from 'phosphor-react-native/src/icons/Info';
import { useDisclosure } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, HStack, Text, TouchArea, Dialog, reachAround } from '@/libs/ui';
import { Points } from './Points';

/** The customer's points, and the way to where they came from. */
export const MemberPoints = ({ testIDScreen }: { testIDScreen: string }) => {
  const { t } = useTranslation();
  const balance = useAppSelector(({ userTier }) => userTier.pointAccount?.balance);
  const explanation = useDisclosure();
  return (
    <>
      <TouchArea
        accessibilityLabel="member-point"
        ownButton={t('tier_loyalty_store.member_point')}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        padding={16}
        borderRadius={16}
        backgroundColor={themeColors.surfacePrimary}
        testID="member-point"
        onPress={() => navigate('TierPointHistoryScreen')}
      >
        <Box>
          <HStack justifyContent="flex-start" alignItems="center" gap={6}>
            <Text color={themeColors.text70}>{t('tier_loyalty_store.member_point')}</Text>
            <TouchArea
              hitSlop={reachAround(16)}
              accessibilityLabel="member-point-description"
              spokenLabel={t('tier_loyalty_store.about_points')}
              testID="member-point-description"
              onPress={explanation.onShow}
            >
              <InfoIcon size={16} color={themeColors.text40} />
            </TouchArea>
          </HStack>
          <Points points={balance} size={20} testID={`${testIDScreen}.points.text`} />
        </Box>
        <CaretRightIcon size={18} color={themeColors.text60} />
      </TouchArea>
      <Dialog
        isVisible={explanation.isVisible}
        align="left"
        title={t('tier_loyalty_store.member_point')}
        content={t('tier_loyalty_store.member_point_description')}
        onClose={explanation.onHide}
        closesBeside
        main={{
          label: t('tier_loyalty_store.understood'),
          accessibilityLabel: 'understood',
          onPress: explanation.onHide,
        }}
      />
    </>
  );
};
