import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { useState } from 'react';
import { RodizoSquareLogo } from '@/assets/icons/RodizoSquareLogo';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  STText,
  TSPopupMessage,
  WSubmitButton,
} from '@/libs/ui';
import { CheckBoxCondition } from '../../components/CheckBoxCondition';
import { useOpenAccount } from './useOpenAccount';

const ID = 'STRodizoIntroductionScreen';
const TERMS = 'static/documents/securities-terms.pdf';

const Reasons = () => {
  const { t } = useTranslation();
  return (
    <Box padding={16} gap={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
      {([1, 2, 3] as const).map((number) => (
        <Box key={number} flexDirection="row" gap={12}>
          <CheckCircleIcon size={22} weight="fill" color={themeColors.positive100} />
          <STText flex={1}>{t(`stock.rodizo_introduction.reason_${number}`)}</STText>
        </Box>
      ))}
    </Box>
  );
};

/** What an account at the partner offers, and the way to one. */
export const STRodizoIntroductionScreen = () => {
  const { t } = useTranslation();
  const [hasAgreed, setHasAgreed] = useState(false);
  const [acceptedEvent, setAcceptedEvent] = useState(false);
  const { open, isOpening, notice, answer, closeNotice } = useOpenAccount(acceptedEvent);
  const openTerms = () =>
    navigate('STRodizoTermAndCondition', {
      uri: fromCDN(TERMS),
      title: t('stock.rodizo_introduction.terms_title'),
      canDownload: false,
    });
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('stock.rodizo_introduction.title')} centerTitle={false} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 24 }}>
        <Box alignItems="center" gap={12}>
          <RodizoSquareLogo width={80} height={80} />
          <STText bold size={20} lineHeight={28} textAlign="center" marginTop={8}>
            {t('stock.rodizo_introduction.heading')}
          </STText>
          <STText textAlign="center" color={themeColors.text70}>
            {t('stock.rodizo_introduction.subheading')}
          </STText>
        </Box>
        <Reasons />
        <Box gap={16}>
          <CheckBoxCondition
            checked={hasAgreed}
            content="stock.rodizo_introduction.agree_with_terms"
            onPress={() => setHasAgreed(!hasAgreed)}
            onPressLink={openTerms}
          />
          <CheckBoxCondition
            checked={acceptedEvent}
            content="stock.rodizo_introduction.accept_event"
            description="stock.rodizo_introduction.accept_event_description"
            onPress={() => setAcceptedEvent(!acceptedEvent)}
          />
        </Box>
      </ScrollView>
      <WSubmitButton
        label={t('stock.rodizo_introduction.open_account')}
        accessibilityLabel="open-rodizo-account"
        disabled={!hasAgreed}
        loading={isOpening}
        onPress={open}
      />
      <TSPopupMessage
        visible={!!notice}
        title={notice ? t(notice.title) : ''}
        description={notice ? t(notice.description) : ''}
        buttonLabel={notice && t(notice.action)}
        onPressButton={answer}
        onClose={closeNotice}
        hasCloseButton
        buttonId="rodizo-account-notice"
      />
    </Box>
  );
};
