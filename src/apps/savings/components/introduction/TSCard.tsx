import { updateProductType } from '@/apps/savings/state';
import { PersonalSavingIcon } from '@/assets/icons/PersonalSavingIcon';
import { navigate } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { CardContainer, CardDescription, CardHeader, Text } from '@/libs/ui';

/** Leads to the choice of a term. */
export const TSCard = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const chooseTerm = () => {
    dispatch(updateProductType('ts'));
    navigate('OnBoardingTermSelectionScreen');
  };
  return (
    <CardContainer borderRadius={16} onPress={chooseTerm}>
      <CardHeader text={t('sa_home.ts.personal_interest_rate')}>
        <PersonalSavingIcon />
      </CardHeader>
      <Text bold size={16} lineHeight={24} marginTop={8}>
        {t('common.term_saving')}
      </Text>
      <CardDescription value={t('sa_home.ts.personal_description_1')} />
      <CardDescription value={t('sa_home.ts.personal_description_2')} />
    </CardContainer>
  );
};
