import { ArrowRightIcon } from 'phosphor-react-native/src/icons/ArrowRight';
import { BellIcon } from 'phosphor-react-native/src/icons/Bell';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, RichText, Text, TouchArea, useMaintenanceNotice } from '@/libs/ui';
import { openUrl } from '@/platform/open-url';
import { useHomeDocument } from '../../logic/useHomeDocument';

/** What the partner holds right now, or what the configuration has to say. */
export const Announcement = () => {
  const { t } = useTranslation();
  const { announcement } = useHomeDocument();
  const maintenance = useMaintenanceNotice();
  if (!maintenance && !announcement?.visible) return null;
  const { cta, title = '', description = '' } = announcement ?? {};
  return (
    <Box
      padding={16}
      borderRadius={12}
      backgroundColor={themeColors.warningBoxBackgroundColor}
      testID="sc_lending_home_screen.announcement.box"
    >
      <Box flexDirection="row" alignItems="center" gap={8}>
        <BellIcon size={20} color={themeColors.warning100} />
        <Text semiBold flex={1}>
          {maintenance ? t('savings_kafi_maintenance_modal.title') : title}
        </Text>
      </Box>
      <RichText marginTop={8} text={maintenance?.text ?? description} values={maintenance?.values} />
      {cta?.title ? (
        <TouchArea
          accessibilityLabel="announcement_link"
          flexDirection="row"
          alignItems="center"
          alignSelf="flex-end"
          gap={4}
          marginTop={8}
          onPress={() => cta.link && openUrl(cta.link)}
        >
          <Text semiBold color={themeColors.primary100}>
            {cta.title}
          </Text>
          <ArrowRightIcon size={16} color={themeColors.primary100} />
        </TouchArea>
      ) : null}
    </Box>
  );
};
