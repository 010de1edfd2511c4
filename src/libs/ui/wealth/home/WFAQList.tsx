import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import { CaretUpIcon } from 'phosphor-react-native/src/icons/CaretUp';
import { store } from '@/core/state';
import { themeColors } from '@/core/theme';
import { useLogUserTap } from '@/core/tracking';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { Collapsible } from '../../templates/Collapsible';

export interface WFAQListProps {
  title: string;
  questions: { code: string; title: string; answer: string }[];
  testIDScreen?: string;
}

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

/** What customers ask about a product; each answer opens by itself. */
export const WFAQList = ({ title: heading, questions, testIDScreen = '' }: WFAQListProps) => {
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
        {heading}
      </Text>
      {questions.map(({ code, title, answer }, index) => (
        <Box key={code} borderWidth={1} borderRadius={12} borderColor={themeColors.breakLine}>
          <Collapsible
            title={(isOpen) => <Header title={title} isOpen={isOpen} />}
            content={() => (
              <Box paddingHorizontal={16} paddingBottom={16}>
                <Text color={themeColors.text70}>{answer}</Text>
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
