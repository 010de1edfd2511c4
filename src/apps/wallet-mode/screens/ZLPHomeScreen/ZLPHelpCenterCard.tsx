import { CalculatorIcon } from 'phosphor-react-native/src/icons/Calculator';
import { HeadsetIcon } from 'phosphor-react-native/src/icons/Headset';
import { MinusCircleIcon } from 'phosphor-react-native/src/icons/MinusCircle';
import { PiggyBankIcon } from 'phosphor-react-native/src/icons/PiggyBank';
import { PlusCircleIcon } from 'phosphor-react-native/src/icons/PlusCircle';
import { QuestionIcon } from 'phosphor-react-native/src/icons/Question';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, Section, Text, TouchArea } from '@/libs/ui';

const TOPICS = [
  ['support_1', 'zlp_home.support_label_1', QuestionIcon],
  ['support_2', 'zlp_home.support_label_2', PiggyBankIcon],
  ['support_3', 'zlp_home.support_label_3', CalculatorIcon],
  ['support_4', 'zlp_home.support_label_4', PlusCircleIcon],
  ['support_5', 'zlp_home.support_label_5', MinusCircleIcon],
  ['support_6', 'zlp_home.support_label_6', HeadsetIcon],
] as const;

type Links = Partial<Record<(typeof TOPICS)[number][0], string>>;

/** Pages that explain the wallet mode; one without a link is not offered. */
export const ZLPHelpCenterCard = () => {
  const { t } = useTranslation();
  const { data } = useSubscriberDocument<{ supports: Links }>(DocumentPath.configs_zlp);
  const topics = TOPICS.flatMap(([id, key, icon]) => {
    const url = data.supports?.[id];
    return url ? [{ id, title: t(key), icon, url }] : [];
  });
  if (!topics.length) return null;
  return (
    <Section marginTop={28} title={t('zlp_home.support_title')}>
      <Box flexDirection="row" flexWrap="wrap" rowGap={20}>
        {topics.map(({ id, title, icon: TopicIcon, url }) => (
          <TouchArea
            key={id}
            testID={`zlp_home_screen.${id}.touch_area`}
            width="33.33%"
            paddingHorizontal={6}
            alignItems="center"
            onPress={() => navigate('WebViewScreen', { url, title })}
          >
            <Center width={36} height={36} borderRadius={12} backgroundColor={themeColors.primary10}>
              <TopicIcon size={20} color={themeColors.primary100} />
            </Center>
            <Text size={12} lineHeight={18} marginTop={8} textAlign="center">
              {title}
            </Text>
          </TouchArea>
        ))}
      </Box>
    </Section>
  );
};
