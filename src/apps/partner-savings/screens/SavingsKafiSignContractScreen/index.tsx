import { CheckSquareIcon } from 'phosphor-react-native/src/icons/CheckSquare';
import { SquareIcon } from 'phosphor-react-native/src/icons/Square';
import { useState } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Loading,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  WListState,
  WSubmitButton,
  WUnclearResult,
} from '@/libs/ui';
import { WebView } from '@/platform/web-view';
import { leaveOpening } from '../../logic/openingResult';
import { useCreateKafiAccount } from './useCreateKafiAccount';

const ID = 'savings_kafi_sign_contract_screen';

/** What to do when nobody knows whether the partner has heard of the agreement. */
const Unclear = () => {
  const { t } = useTranslation();
  return (
    <WUnclearResult
      title={t('sa_kafi_open_account.unclear_title')}
      description={t('sa_kafi_open_account.unclear_description')}
      label={t('sa_kafi_open_account.unclear_label')}
      accessibilityLabel="see-account"
      testIDScreen={ID}
      onPress={leaveOpening}
    />
  );
};

const Agreement = ({ onAgree }: { onAgree: () => void }) => {
  const { t } = useTranslation();
  const [isAgreed, setIsAgreed] = useState(false);
  return (
    <>
      <TouchArea
        isTicked={isAgreed}
        accessibilityLabel="sign-contract"
        isWithoutFeedback
        flexDirection="row"
        gap={12}
        paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
        paddingTop={12}
        onPress={() => setIsAgreed(!isAgreed)}
      >
        {isAgreed ? (
          <CheckSquareIcon size={24} weight="fill" color={themeColors.primary100} />
        ) : (
          <SquareIcon size={24} color={themeColors.text40} />
        )}
        <Text flex={1} size={12} lineHeight={18}>
          {t('sa_kafi_open_account.accept_terms_open_contract')}
        </Text>
      </TouchArea>
      <WSubmitButton
        label={t('sa_kafi_open_account.read_and_agree')}
        accessibilityLabel="read-and-agree"
        testIDScreen={ID}
        disabled={!isAgreed}
        onPress={onAgree}
      />
    </>
  );
};

/** The partner's account contract, to be read and agreed to. */
export const SavingsKafiSignContractScreen = () => {
  const { t } = useTranslation();
  const { savingPartnerContract, state, retry, onAgreeContract, isSending, isUnclear } =
    useCreateKafiAccount();
  if (isUnclear) return <Unclear />;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      {savingPartnerContract ? (
        <>
          <WebView
            source={{ html: savingPartnerContract }}
            javaScriptEnabled={false}
            accessibilityLabel={t('sa_kafi_open_account.contract')}
            style={{ flex: 1 }}
          />
          <Agreement onAgree={onAgreeContract} />
        </>
      ) : (
        <WListState
          state={state}
          what={t('sa_kafi_open_account.contract_unread')}
          onRetry={retry}
          padding={SCREEN_PADDING_HORIZONTAL}
          testIDScreen={ID}
        />
      )}
      <Loading loading={isSending} testIDScreen={ID} />
    </Box>
  );
};
