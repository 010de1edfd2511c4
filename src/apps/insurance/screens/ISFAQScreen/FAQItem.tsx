/*
 * Draws one question as a bordered box that folds open to its answer. The answer first goes
 * through tx, and written then turns its short bold tags into the long ones that RichText is
 * given.
 */
import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import { CaretUpIcon } from 'phosphor-react-native/src/icons/CaretUp';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Collapsible, RichText, Text } from '@/libs/ui';

interface FAQItemProps {
  question: string;
  answer: string;
  /**
   * Only how the box starts; afterwards Collapsible tells the title whether it is open.
   */
  defaultOpen?: boolean;
}

/** The configuration writes "br" for the end of a line, and marks bold stretches as `<b>`. */
const written = (answer: string) => answer.replaceAll('br', '\n').replaceAll(/<(\/?)b>/g, '<$1bold>');

/** A question whose answer opens and closes. */
export const FAQItem = ({ question, answer, defaultOpen }: FAQItemProps) => {
  const { tx } = useTranslation();
  return (
    <Box borderWidth={1} borderRadius={12} borderColor={themeColors.breakLine}>
      <Collapsible
        defaultOpen={defaultOpen}
        accessibilityLabel={question}
        title={(isOpen) => {
          // The capital letter matters: JSX takes a lower-case name for a built-in element, not
          // for a component held in a variable.
          const Caret = isOpen ? CaretUpIcon : CaretDownIcon;
          return (
            <Box flexDirection="row" alignItems="center" gap={12} padding={16}>
              <Text semiBold bold={isOpen} flex={1}>
                {question}
              </Text>
              <Caret size={16} color={themeColors.text60} />
            </Box>
          );
        }}
        content={() => (
          <Box paddingHorizontal={16} paddingBottom={16}>
            <RichText text={written(tx(answer))} color={themeColors.text70} />
          </Box>
        )}
      />
    </Box>
  );
};
