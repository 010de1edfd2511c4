import type { Icon } from 'phosphor-react-native';
import { ChartPieIcon } from 'phosphor-react-native/src/icons/ChartPie';
import { PlusCircleIcon } from 'phosphor-react-native/src/icons/PlusCircle';
import { UsersThreeIcon } from 'phosphor-react-native/src/icons/UsersThree';
import { WalletIcon } from 'phosphor-react-native/src/icons/Wallet';
import { navigate } from '@/core/navigation';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Text, TouchArea } from '@/libs/ui';
import { HELP_LINK } from '../../constants';

const TOPICS: [label: string, icon: Icon, text: TextKey][] = [
  ['support_create_group', PlusCircleIcon, 'gs_campaign_list.support_1'],
  ['support_invite_friend', UsersThreeIcon, 'gs_campaign_list.support_2'],
  ['support_payment', WalletIcon, 'gs_campaign_list.support_3'],
  ['support_popular_question', ChartPieIcon, 'gs_campaign_list.support_4'],
];

/** What group saving is, to read up on. */
export const Support = () => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" rowGap={12}>
      {TOPICS.map(([label, TopicIcon, text]) => (
        <TouchArea
          key={label}
          accessibilityLabel={label}
          width="48.5%"
          padding={16}
          borderRadius={16}
          backgroundColor={themeColors.surfacePrimary}
          onPress={() => navigate('WebViewScreen', { url: HELP_LINK })}
        >
          <TopicIcon size={24} color={themeColors.primary100} />
          <Text semiBold marginTop={8}>
            {t(text)}
          </Text>
        </TouchArea>
      ))}
    </Box>
  );
};
