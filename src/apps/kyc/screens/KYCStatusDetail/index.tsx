import { RE_KYC_IN_REVIEW } from '@/core/constants';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { toTitleCase } from '@/core/utils';
import { Text, WInfoBox, WUnread, Dialog } from '@/libs/ui';
import { KYCPage } from '../../components/KYCPage';
import { maskNumber, shortenPlace, showDate } from './facts';
import { RowLabel } from './RowLabel';
import { useManualReview } from './useManualReview';

const ID = 'kyc_status_detail_screen';

const statusOf = (status?: string | null) => {
  const { positive100, warning } = themeColors;
  if (status === 'approved') return { text: 'side_menu.verified', valueColor: positive100 } as const;
  if (status === 'pending') return { text: 'side_menu.verifying', valueColor: warning } as const;
  return { text: 'common.not_verified', valueColor: warning } as const;
};

const levelTwoOf = (review?: string | null) => {
  const { positive100, warning, primary100 } = themeColors;
  if (review === 'success') return { text: 'kyc.kyc_detail.done', valueColor: positive100 } as const;
  if (review === 'new') return { text: 'kyc.kyc_detail.pending', valueColor: warning } as const;
  return { text: 'kyc.kyc_detail.send_request', valueColor: primary100 } as const;
};

const Person = () => {
  const { t } = useTranslation();
  const kyc = useAppSelector(({ user }) => user?.kyc);
  const place = kyc?.document_type === 'PASSPORT' ? kyc.passport_issue_place : kyc?.idcard_issue_place;
  const facts = [
    ['full_name', t('kyc.kyc_detail.full_name_label'), toTitleCase(kyc?.full_name ?? '')],
    ['birthday', t('kyc.kyc_detail.birthday_label'), showDate(kyc?.birthday)],
    [
      'gender',
      t('kyc.kyc_detail.gender_label'),
      kyc?.gender === 'male' || kyc?.gender === 'female' ? t(`kyc.kyc_detail.${kyc.gender}`) : '--',
    ],
    [
      'document_number',
      t('kyc.kyc_detail.document_number_label'),
      maskNumber(kyc?.cmnd || kyc?.document_number),
    ],
    ['idcard_issue_date', t('kyc.kyc_detail.idcard_issue_date_label'), showDate(kyc?.idcard_issue_date)],
    ['idcard_expire_date', t('kyc.kyc_detail.idcard_expire_date_label'), showDate(kyc?.idcard_expire_date)],
    ['issued_place', t('kyc.kyc_detail.issued_place_label'), shortenPlace(place)],
    ['address', t('kyc.kyc_detail.address_label'), toTitleCase(kyc?.address ?? '')],
  ] as const;
  return facts.map(([name, label, value]) => (
    <RowLabel
      key={name}
      label={label}
      value={value}
      variant={name === 'document_number' ? 'left' : 'equal'}
      accessibilityLabel={name}
      testIDScreen={ID}
    />
  ));
};

/** What is known of the customer's identity, and how far it is verified. */
export const KYCStatusDetail = () => {
  const { t } = useTranslation();
  const kyc = useAppSelector(({ user }) => user?.kyc);
  const { request, loading, isUnread, read, isSent, closeNotice } = useManualReview();
  // What is shown below holds until a person has looked at the new check.
  const isInReview = useAppSelector((state) => state.kyc.needReKyc?.reason === RE_KYC_IN_REVIEW);
  const status = statusOf(isInReview ? 'pending' : kyc?.status);
  const levelTwo = levelTwoOf(kyc?.manual_review);
  return (
    <KYCPage testIDScreen={ID}>
      <Text bold size={18} lineHeight={26} marginBottom={16}>
        {t('kyc.kyc_detail.title')}
      </Text>
      {isUnread && kyc?.birthday === undefined ? (
        <WUnread what={t('common.data')} onRetry={() => void read()} marginBottom={16} testIDScreen={ID} />
      ) : null}
      <WInfoBox>
        <RowLabel
          label={t('kyc.kyc_detail.status_label')}
          value={t(status.text)}
          valueColor={status.valueColor}
          accessibilityLabel="status"
          testIDScreen={ID}
        />
        <RowLabel
          label={t('kyc.kyc_detail.kyc_level_two')}
          value={t(levelTwo.text)}
          valueColor={levelTwo.valueColor}
          accessibilityLabel="status"
          testIDScreen={ID}
          loading={loading}
          onPress={kyc?.manual_review ? undefined : request}
        />
        <Person />
      </WInfoBox>
      <Dialog
        isVisible={isSent}
        title={t('kyc.kyc_detail.modal_title')}
        content={t('kyc.kyc_detail.modal_description')}
        main={{ label: t('common.understood'), accessibilityLabel: 'understood', onPress: closeNotice }}
        hasCross
        closesBeside
        onClose={closeNotice}
        testIDScreen={ID}
      />
    </KYCPage>
  );
};
