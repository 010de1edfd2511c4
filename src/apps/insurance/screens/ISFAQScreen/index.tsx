/*
 * Shows the questions for the kind of vehicle that the route names, then two hotlines to call. The
 * questions come from a cloud document with one list per kind; inLanguage takes those for the
 * current language, and they are sorted before each becomes a FAQItem, the first one open. Both
 * hotline numbers come from Config, and the number shown is the one dialled.
 */
import { DocumentPath, inLanguage, useQueryDocument } from '@/core/cloud';
import { Config } from '@/core/config';
import { goBack, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, SCREEN_PADDING_HORIZONTAL, Text } from '@/libs/ui';
import { BannerPage } from '../../components/BannerPage';
import { dial, DialledText } from '../../components/DialledText';
import { FAQItem } from './FAQItem';

interface Question {
  /**
   * Lower numbers come first. Equal ones keep their order in the document, as the sort is stable.
   */
  order: number;
  question: string;
  answer: string;
}

/** By document field. */
type Questions = Record<'questions' | 'moto_question', Question[]>;

const PICTURE = 'static/mavelo-apps-v2/insurrance/faq/banner-3.png';

const useQuestions = () => {
  const { type } = useRouteParams('ISFAQScreen');
  const { data } = useQueryDocument<Questions>(DocumentPath.insurance);
  const { language } = useTranslation();
  // Only 'auto' takes the first field; any other type, or none, gets the motorbike questions.
  const listed = inLanguage(type === 'auto' ? data.questions : data.moto_question, language);
  // toSorted returns a new array, so the document held by the query keeps its own order. If there
  // is nothing for the language, the page has no questions but still shows the hotlines.
  return (listed ?? []).toSorted((one, other) => one.order - other.order);
};

/** What customers ask about insurance, and whom they can call. */
export const ISFAQScreen = () => {
  const { t } = useTranslation();
  const questions = useQuestions();
  const { SUPPORT_HOTLINE, INSURER_HOTLINE } = Config;
  return (
    <BannerPage title={t('insurance.faq_screen.title')} picture={PICTURE} onBack={goBack}>
      <Box padding={SCREEN_PADDING_HORIZONTAL} gap={12}>
        {questions.map(({ question, answer }, index) => (
          <FAQItem key={question} question={question} answer={answer} defaultOpen={index === 0} />
        ))}
      </Box>
      <Box height={8} backgroundColor={themeColors.surfacePrimary} />
      <Box padding={SCREEN_PADDING_HORIZONTAL}>
        <Text bold size={16} lineHeight={24} marginBottom={8}>
          {t('insurance.faq_screen.contact_title')}
        </Text>
        <DialledText
          text="insurance.faq_screen.mavelo_contact"
          values={{ phone: SUPPORT_HOTLINE }}
          onPress={() => dial(SUPPORT_HOTLINE)}
        />
        <DialledText
          text="insurance.faq_screen.pvi_contact"
          values={{ phone: INSURER_HOTLINE }}
          onPress={() => dial(INSURER_HOTLINE)}
        />
      </Box>
    </BannerPage>
  );
};
