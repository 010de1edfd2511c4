import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import { CaretUpIcon } from 'phosphor-react-native/src/icons/CaretUp';
import { store } from '@/core/state';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogUserTap } from '@/core/tracking';
import { Box, Collapsible, Text } from '@/libs/ui';

interface Question {
  code: string;
  title: TextKey;
  answer: TextKey;
}

const QUESTIONS: Question[] = [
  { code: 'how-to-save', title: 'sa_home.faq_1_title', answer: 'sa_home.faq_1_content' },
  { code: 'withdraw-money', title: 'sa_home.faq_2_title', answer: 'sa_home.faq_2_content' },
  { code: 'early-withdraw', title: 'sa_home.faq_3_title', answer: 'sa_home.faq_3_content' },
  { code: 'saving-use-for', title: 'sa_home.faq_4_title', answer: 'sa_home.faq_4_content' },
];

const Header = ({ title, isOpen }: { title: string; isOpen: boolean }) => {
  const Caret = isOpen ? CaretUpIcon : CaretDownIcon;
  return (
    <Box flexDirection="row" alignItems="center" padding={16}>
      <Text semiBold flex={1} marginRight={12}>
        {title}
      </Text>
      <Caret size={16} color={themeColors.text60} />
    </Box>
  );
};

/** What customers ask about savings; each answer opens by itself. */
export const SavingFAQList = ({ testIDScreen = '' }: { testIDScreen?: string }) => {
  const { t } = useTranslation();
  const logUserTap = useLogUserTap();
  const logOpened = () =>
    logUserTap({
      screen_name: store.getState().navigator.currentScreen,
      label: 'FAQ',
      type: 'button',
      button_id: 'saving_faq',
    });
  return (
    <Box gap={12}>
      <Text bold size={16} lineHeight={24}>
        {t('sa_home.questions')}
      </Text>
      {QUESTIONS.map(({ code, title, answer }, index) => (
        <Box key={code} borderWidth={1} borderRadius={12} borderColor={themeColors.breakLine}>
          <Collapsible
            title={(isOpen) => <Header title={t(title)} isOpen={isOpen} />}
            content={() => (
              <Box paddingHorizontal={16} paddingBottom={16}>
                <Text color={themeColors.text70}>{t(answer)}</Text>
              </Box>
            )}
            accessibilityLabel={`saving_faq_item_${index}`}
            testIDScreen={testIDScreen}
            onActive={logOpened}
          />
        </Box>
      ))}
    </Box>
  );
};
