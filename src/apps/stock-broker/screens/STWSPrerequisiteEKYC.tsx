import { STCameraIcon } from '@/assets/icons/STCameraIcon';
import { STIdentifyIcon } from '@/assets/icons/STIdentifyIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, STButton, STText, STUnsuportedBottomSheet } from '@/libs/ui';
import { BrokerFrame } from '../components/BrokerFrame';
import { STWSEKYCStepItem } from '../components/STWSEKYCStepItem';
import { useIdentityCheck } from '../logic/opening';

const NEEDED = [
  { Icon: STCameraIcon, text: 'stock.open_ws_account.prerequisite_1' },
  { Icon: STIdentifyIcon, text: 'stock.open_ws_account.prerequisite_2' },
] as const;

/** The steps to an account at the broker, and what the first one needs. */
export const STWSPrerequisiteEKYC = () => {
  const { t } = useTranslation();
  const { start, isStarting, unsupported } = useIdentityCheck();
  return (
    <>
      <BrokerFrame
        footer={
          <STButton
            title={t('stock.open_ws_account.start_ekyc_label')}
            accessibilityLabel="start-ekyc"
            loading={isStarting}
            onPress={() => start(true)}
          />
        }
      >
        <STText marginBottom={4} color={themeColors.text80}>
          {t('stock.open_ws_account.description')}
        </STText>
        <STWSEKYCStepItem
          active
          index={1}
          title="stock.open_ws_account.prerequisite_ekyc_title"
          description="stock.open_ws_account.prerequisite_ekyc_desc"
        >
          <Box gap={12} padding={12} borderRadius={12} backgroundColor={themeColors.primary5}>
            {NEEDED.map(({ Icon, text }) => (
              <Box key={text} flexDirection="row" alignItems="center" gap={12}>
                <Icon width={24} height={24} />
                <STText bold flex={1}>
                  {t(text)}
                </STText>
              </Box>
            ))}
          </Box>
        </STWSEKYCStepItem>
        <STWSEKYCStepItem
          index={2}
          title="stock.open_ws_account.step_2_title"
          description="stock.open_ws_account.step_2_desc"
        />
        <STWSEKYCStepItem index={3} title="stock.open_ws_account.step_3_title" />
      </BrokerFrame>
      <STUnsuportedBottomSheet {...unsupported} />
    </>
  );
};
