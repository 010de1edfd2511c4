import { useSubscriberDocument, DocumentPath } from '@/core/cloud';
import { navigate, popTo, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NAVBAR_HEIGHT, NavigationBar, Text, WLink, WSubmitButton } from '@/libs/ui';
import { KYCPage } from '../../components/KYCPage';
import { ReadOnlyInput } from '../../components/ReadOnlyInput';
import { showKycDate } from '../../logic/dates';
import type { KycConfig } from '../../logic/config';
import { ReviewNotices } from './ReviewNotices';
import { useReview } from './useReview';

const ID = 'kyc_review_info_screen';

const Hint = ({ isOtherPerson }: { isOtherPerson: boolean }) => {
  const { t } = useTranslation();
  return (
    <Box
      padding={12}
      borderRadius={12}
      backgroundColor={isOtherPerson ? themeColors.warning10 : themeColors.primary5}
    >
      <Text role="heading" color={isOtherPerson ? themeColors.warning : themeColors.text80}>
        {isOtherPerson
          ? t('kyc.kyc_review.full_name_kyc_must_be_matched_last_approved')
          : t('kyc.kyc_review.edit_note')}
      </Text>
    </Box>
  );
};

const Fields = ({ kyc, expiredDate, isOtherPerson }: ReturnType<typeof useReview>) => {
  const { t } = useTranslation();
  const date = { type: 'date' } as const;
  return (
    <>
      <ReadOnlyInput
        label={t('kyc.kyc_review.fullname_label')}
        value={kyc.full_name}
        isError={isOtherPerson}
      />
      <ReadOnlyInput label={t('kyc.kyc_review.birthday_label')} value={showKycDate(kyc.birthday)} {...date} />
      <ReadOnlyInput
        label={t('kyc.kyc_review.sex_label')}
        value={kyc.gender === 'male' || kyc.gender === 'female' ? t(`common.${kyc.gender}`) : '--'}
      />
      <ReadOnlyInput label={t('kyc.kyc_review.idcard_number_label')} value={kyc.document_number} />
      <ReadOnlyInput
        label={t('kyc.kyc_review.issued_date_label')}
        value={showKycDate(kyc.idcard_issue_date)}
        {...date}
      />
      <ReadOnlyInput
        label={t('kyc.kyc_review.expired_date_label')}
        value={showKycDate(expiredDate)}
        {...date}
      />
      <ReadOnlyInput label={t('kyc.kyc_review.issued_place_label')} value={kyc.idcard_issue_place} />
      <ReadOnlyInput label={t('kyc.kyc_review.address_label')} value={kyc.address} />
    </>
  );
};

/** What was read from the card, for the customer to check. */
export const KYCReviewInfo = () => {
  const { t } = useTranslation();
  const { useAsTemplate } = useRouteParams('KYCReviewInfo');
  const { data: config } = useSubscriberDocument<KycConfig>(DocumentPath.configs_kyc);
  const review = useReview(useAsTemplate);
  const mustRetry = review.isOtherPerson || review.isUnderEighteen;
  const edit = config.enabled_edit_kyc ? (
    <WLink
      label={t('kyc.kyc_review.edit')}
      testID={`${ID}.edit`}
      onPress={() => navigate('KYCEditInfoScreen', { useAsTemplate })}
    />
  ) : null;
  // The host has left room for the phone's status bar already.
  const asStep =
    useAsTemplate && ({ title: '', left: null, style: { height: NAVBAR_HEIGHT, paddingTop: 0 } } as const);
  return (
    <KYCPage
      testIDScreen={ID}
      bar={
        <NavigationBar
          title={t('kyc.title')}
          centerTitle={false}
          right={edit}
          testIDScreen={ID}
          {...asStep}
        />
      }
      footer={
        <WSubmitButton
          label={t(mustRetry ? 'kyc.kyc_review.try_again_label' : 'kyc.kyc_review.continue_label')}
          accessibilityLabel="continue"
          testIDScreen={ID}
          onPress={mustRetry ? () => popTo('KYCGuide') : review.confirm}
        />
      }
    >
      <Box gap={16}>
        <Hint isOtherPerson={review.isOtherPerson} />
        <Fields {...review} />
      </Box>
      <ReviewNotices review={review} testIDScreen={ID} />
    </KYCPage>
  );
};
