import { useRef, useState, type ComponentRef } from 'react';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, type ScrollView, useChoiceSheet, Dialog, WSubmitButton } from '@/libs/ui';
import { KYCBottomSheetPicker, KYCDateTimePicker, KYCTextInput } from '../../components';
import { KYCPage } from '../../components/KYCPage';
import { ReadOnlyInput } from '../../components/ReadOnlyInput';
import type { KycConfig } from '../../logic/config';
import { showKycDate } from '../../logic/dates';
import { useSupport } from '../../logic/useSupport';
import { useCorrections } from './useCorrections';

const ID = 'kyc_edit_info_screen';
const ONE_LINE = 30;
/** The keyboard has risen by then, in ms. */
const KEYBOARD_RISES = 500;

const borderOf = (value: string) => (value ? undefined : themeColors.destructive);

/** The customer corrects what was read wrongly. */
export const KYCEditInfoScreen = () => {
  const { t, tx } = useTranslation();
  const { data: config } = useSubscriberDocument<KycConfig>(DocumentPath.configs_kyc);
  const documentNumber = useAppSelector(({ kyc }) => kyc.document_number);
  const openSupport = useSupport();
  const { form, errors, change, capitalise, confirm, isComplete, isUnderEighteen, hideNotice } =
    useCorrections();
  const [addressHeight, setAddressHeight] = useState(48);
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const sexes = useChoiceSheet(change('gender'));
  const places = useChoiceSheet(change('idcard_issue_place'));

  const dateField = (field: 'birthday' | 'idcard_issue_date' | 'idcard_expired_date') => ({
    type: 'date' as const,
    value: showKycDate(form[field]),
    isError: errors[field],
    accessibilityLabel: field,
    testIDScreen: ID,
    onChooseDate: change(field),
  });
  return (
    <KYCPage
      ref={page}
      testIDScreen={ID}
      bar={<NavigationBar title={t('kyc.title')} centerTitle={false} testIDScreen={ID} />}
      footer={
        <WSubmitButton
          label={t('kyc.kyc_review.continue_label')}
          accessibilityLabel="continue"
          testIDScreen={ID}
          disabled={!isComplete}
          onPress={confirm}
        />
      }
    >
      <Box gap={16}>
        <KYCTextInput
          label={t('kyc.kyc_review.fullname_label')}
          value={form.full_name}
          onChangeText={change('full_name')}
          onBlur={capitalise}
          autoCapitalize="characters"
          borderColor={borderOf(form.full_name)}
          backgroundColor={themeColors.inputBackground}
          fontSize={16}
          accessibilityLabel="full_name"
          testIDScreen={ID}
        />
        <KYCDateTimePicker label={t('kyc.kyc_review.birthday_label')} {...dateField('birthday')} />
        <ReadOnlyInput
          label={t('kyc.kyc_review.sex_label')}
          value={form.gender === 'male' ? t('common.male') : t('common.female')}
          accessibilityLabel="gender"
          testIDScreen={ID}
          onPress={sexes.open}
        />
        <ReadOnlyInput
          label={t('kyc.kyc_review.idcard_number_label')}
          value={documentNumber}
          backgroundColor={themeColors.mono5}
        />
        <KYCDateTimePicker
          label={t('kyc.kyc_review.issued_date_label')}
          {...dateField('idcard_issue_date')}
        />
        <KYCDateTimePicker
          label={t('kyc.kyc_review.expired_date_label')}
          {...dateField('idcard_expired_date')}
        />
        <ReadOnlyInput
          label={t('kyc.kyc_review.issued_place_label')}
          value={tx(form.idcard_issue_place)}
          accessibilityLabel="issued_place"
          testIDScreen={ID}
          onPress={places.open}
        />
        <KYCTextInput
          label={t('kyc.kyc_review.address_label')}
          value={form.address}
          onChangeText={change('address')}
          onBlur={capitalise}
          autoCapitalize="characters"
          multiline
          numberOfLines={2}
          height={addressHeight}
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          borderColor={borderOf(form.address)}
          backgroundColor={themeColors.inputBackground}
          fontSize={16}
          accessibilityLabel="address"
          testIDScreen={ID}
          onContentSizeChange={({ nativeEvent }) =>
            setAddressHeight(nativeEvent.contentSize.height > ONE_LINE ? 72 : 48)
          }
          onFocus={() => setTimeout(() => page.current?.scrollToEnd(), KEYBOARD_RISES)}
        />
      </Box>
      <KYCBottomSheetPicker
        ref={sexes.picker.ref}
        title={t('kyc.kyc_review.pick_gender')}
        snapPoint="25%"
        data={[
          { label: t('common.male'), value: 'male' },
          { label: t('common.female'), value: 'female' },
        ]}
        onChooseValue={sexes.picker.onSelect}
      />
      <KYCBottomSheetPicker
        ref={places.picker.ref}
        title={t('kyc.kyc_review.pick_issued_place')}
        snapPoint="75%"
        data={(config.issued_places ?? []).map((place) => ({ label: place, value: place }))}
        onChooseValue={places.picker.onSelect}
      />
      <Dialog
        isVisible={isUnderEighteen}
        title={t('kyc.kyc_review.under_eighteen_title')}
        content={t('kyc.kyc_review.under_eighteen_description')}
        onClose={hideNotice}
        main={{
          label: t('kyc.kyc_review.try_again_label'),
          accessibilityLabel: 'back_again',
          onPress: hideNotice,
        }}
        other={{
          label: t('kyc.kyc_review.contact_support'),
          accessibilityLabel: 'contact_support',
          onPress: () => {
            hideNotice();
            openSupport();
          },
        }}
        testIDScreen={ID}
      />
    </KYCPage>
  );
};
