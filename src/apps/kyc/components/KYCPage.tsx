import { useTranslation } from '@/core/texts';
import { FormPage, NavigationBar, type FormPageProps } from '@/libs/ui';

interface KYCPageProps extends FormPageProps {
  /** The host draws the bar. */
  useAsTemplate?: boolean;
  testIDScreen: string;
}

/** A step of the identity check. */
export const KYCPage = ({ useAsTemplate, testIDScreen, ...page }: KYCPageProps) => {
  const { t } = useTranslation();
  const bar = useAsTemplate ? null : <NavigationBar title={t('kyc.title')} testIDScreen={testIDScreen} />;
  return <FormPage bar={bar} contentContainerStyle={{ flexGrow: 1 }} {...page} />;
};
