import { GroupSavingIcon } from '@/assets/icons/GroupSavingIcon';
import { PersonalSavingIcon } from '@/assets/icons/PersonalSavingIcon';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { useLogProductTap } from '../../logic/useLogProductTap';
import { ProductCard } from '../ProductCard';
import { IntroductionHeader } from './IntroductionHeader';

/** Savings with a term, alone or in a group. */
export const TSCard = ({ onOverridePressCard }: { onOverridePressCard?: () => void }) => {
  const { t } = useTranslation();
  const logProductTap = useLogProductTap();
  const saveAlone = () => {
    navigate('TSSavingInputScreen', { quickFlow: true, source: 'saving_home' });
    logProductTap('ts');
  };
  const saveInGroup = () => {
    navigate('GSCampaignListScreen');
    logProductTap('gs');
  };
  return (
    <>
      <IntroductionHeader kind="ts" title={t('common.term_saving')} />
      <ProductCard
        picture={<PersonalSavingIcon />}
        badge={t('sa_home.ts.personal_interest_rate')}
        title={t('sa_home.ts.personal_title')}
        lines={[t('sa_home.ts.personal_description_1'), t('sa_home.ts.personal_description_2')]}
        onPress={onOverridePressCard ?? saveAlone}
      />
      <ProductCard
        picture={<GroupSavingIcon />}
        badge={t('sa_home.ts.group_interest_rate')}
        title={t('sa_home.ts.group_title')}
        lines={[t('sa_home.ts.group_description_1'), t('sa_home.ts.group_description_2')]}
        onPress={onOverridePressCard ?? saveInGroup}
      />
    </>
  );
};
