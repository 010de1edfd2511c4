import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { WGuideTiles } from '@/libs/ui';
import { savingGuides, type ConfiguredGuide } from './guides';

/** Web pages that explain savings. */
export const SavingUserGuides = ({ testIDScreen }: { testIDScreen: string }) => {
  const { t, tx } = useTranslation();
  const { data } = useQueryDocument<{ saving_user_guides: ConfiguredGuide[] }>(
    DocumentPath.configs_user_guides,
  );
  const guides = savingGuides(data.saving_user_guides).map(({ title, icon, link }, index) => ({
    title: tx(title),
    icon,
    testID: `${testIDScreen}.saving_user_guide_${index}.touch_area`,
    open: () => navigate('WebViewScreen', { url: link }),
  }));
  return <WGuideTiles title={t('sa_home.find_out_mavelo_saving')} guides={guides} />;
};
