/*
 * Renders an explanatory page about investing by theme: an introductory text, a tinted list of
 * benefits and a list of questions that unfold. All of its content comes from one queried
 * document, which is first passed through inLanguage with the language in use, and the rest of the
 * page reads the result of that step. Until something arrives the headings already stand, the text
 * falls back to a translated description and both lists are empty. Each question keeps its own
 * open state, so several can be open at once.
 */
import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import { useState } from 'react';
import { DocumentPath, inLanguage, useQueryDocument } from '@/core/cloud';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { fromCDN } from '@/core/utils';
import {
  Box,
  Expanding,
  RemoteDrawing,
  ScrollView,
  STHeader,
  STSafeAreaView,
  STText,
  TouchArea,
} from '@/libs/ui';
import { SectionTitle } from '../components/SectionTitle';

/**
 * Every part is optional, so a document that lacks one still renders. An empty content string
 * gives way to the translated description too, because the fallback there is || and not ??.
 */
interface Introduction {
  thematic_investment_explanation?: { content?: string };
  thematic_investment_benefit?: { id: string; title: string; description: string; icon: string }[];
  thematic_investment_faq?: { id: string; question: string; answer: string }[];
}

/**
 * The open state lives here and is keyed by the question's id in the list, so it survives a
 * reordering of the questions but is lost when the screen unmounts.
 */
const Question = ({ question, answer }: { question: string; answer: string }) => {
  const logEvent = useLogEvent();
  const [isOpen, setIsOpen] = useState(false);
  const turn = () => {
    logEvent('thematic_read_FAQ', { question });
    setIsOpen(!isOpen);
  };
  // One flag drives the touch area, the caret turned by 180 degrees and the unfolding answer, so
  // the three can't disagree.
  return (
    <TouchArea
      accessibilityLabel="thematic-question"
      label={question}
      isOpen={isOpen}
      paddingVertical={12}
      borderBottomWidth={1}
      borderColor={themeColors.breakLine}
      onPress={turn}
    >
      <Box flexDirection="row" alignItems="center" gap={12}>
        <STText semiBold flex={1}>
          {question}
        </STText>
        <Box style={{ transform: [{ rotate: isOpen ? '180deg' : '0deg' }] }}>
          <CaretDownIcon size={16} color={themeColors.text60} />
        </Box>
      </Box>
      <Expanding isOpen={isOpen}>
        <STText marginTop={8} color={themeColors.text70}>
          {answer}
        </STText>
      </Expanding>
    </TouchArea>
  );
};

/** What investing by theme is. Its words come without a release. */
export const STThematicIntroductionScreen = () => {
  const { t, language } = useTranslation();
  const { data: known } = useQueryDocument<Introduction>(DocumentPath.stock_thematic_investment_info);
  const data = inLanguage(known, language);
  // Defaults to an empty list because the map below is called without a guard; the questions use
  // ?. instead.
  const benefits = data?.thematic_investment_benefit ?? [];
  return (
    <STSafeAreaView>
      <Box paddingHorizontal={24}>
        <STHeader titleSize={20} title={t('stock.thematic_introduction.screen_title')} />
      </Box>
      <ScrollView contentContainerStyle={{ padding: 24, gap: 16 }}>
        <STText>
          {data?.thematic_investment_explanation?.content || t('stock.thematic_introduction.description')}
        </STText>
        <SectionTitle>{t('stock.thematic_introduction.benefit_section_label')}</SectionTitle>
        <Box padding={16} gap={16} borderRadius={16} backgroundColor={themeColors.primary5}>
          {benefits.map(({ id, icon, title, description }) => (
            <Box key={id} flexDirection="row" gap={12}>
              <RemoteDrawing url={fromCDN(icon)} size={40} />
              <Box flex={1}>
                <STText semiBold>{title}</STText>
                <STText color={themeColors.text70}>{description}</STText>
              </Box>
            </Box>
          ))}
        </Box>
        <SectionTitle>{t('stock.thematic_introduction.faq_section_label')}</SectionTitle>
        <Box>
          {data?.thematic_investment_faq?.map(({ id, ...one }) => (
            <Question key={id} {...one} />
          ))}
        </Box>
      </ScrollView>
    </STSafeAreaView>
  );
};
