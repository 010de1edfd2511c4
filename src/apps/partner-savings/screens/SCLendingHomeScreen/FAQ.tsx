import { DocumentPath, inLanguage, useQueryDocument } from '@/core/cloud';
import { useTranslation } from '@/core/texts';
import { WFAQList } from '@/libs/ui';

interface Question {
  code: string;
  /** Texts, or their keys. */
  title: string;
  content: string;
}

const question = (code: string, name: string): Question => ({
  code,
  title: `sc_lending_home_screen.faq.${name}.title`,
  content: `sc_lending_home_screen.faq.${name}.description`,
});

const BUILT_IN = [
  question('what_is_kafi_wealth', 'faq_1'),
  question('deposit_withdraw_time', 'faq_2'),
  question('fee', 'faq_3_new'),
  question('early_withdrawal', 'faq_4'),
];

/** What customers ask about savings at the partner: the configuration's list, or our own. */
export const FAQ = () => {
  const { t, tx, language } = useTranslation();
  const { data } = useQueryDocument<{ faq: Question[] }>(DocumentPath.configs_sc_lending_home_faq);
  return (
    <WFAQList
      title={t('sa_home.questions')}
      questions={inLanguage(data.faq ?? BUILT_IN, language).map(({ code, title, content }) => ({
        code,
        title: tx(title),
        answer: tx(content).replaceAll('<br/>', '\n'),
      }))}
      testIDScreen="sc_lending_home_screen"
    />
  );
};
