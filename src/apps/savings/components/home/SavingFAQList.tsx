import { useTranslation } from '@/core/texts';
import { WFAQList } from '@/libs/ui';

/** What customers ask about savings. */
export const SavingFAQList = ({ testIDScreen }: { testIDScreen?: string }) => {
  const { t } = useTranslation();
  return (
    <WFAQList
      title={t('sa_home.questions')}
      questions={[
        { code: 'how-to-save', title: t('sa_home.faq_1_title'), answer: t('sa_home.faq_1_content') },
        { code: 'withdraw-money', title: t('sa_home.faq_2_title'), answer: t('sa_home.faq_2_content') },
        { code: 'early-withdraw', title: t('sa_home.faq_3_title'), answer: t('sa_home.faq_3_content') },
        { code: 'saving-use-for', title: t('sa_home.faq_4_title'), answer: t('sa_home.faq_4_content') },
      ]}
      testIDScreen={testIDScreen}
    />
  );
};
