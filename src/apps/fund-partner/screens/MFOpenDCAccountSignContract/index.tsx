import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Center,
  Loading,
  MFCheckBox,
  PdfDocument,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  WListState,
  WSubmitButton,
} from '@/libs/ui';
import { LoadingBar } from './LoadingBar';
import { useSignDCContract, WRITING_TIME } from './useSignDCContract';

const ID = 'mf_open_dc_account_sign_contract_screen';

type Stage = 'loading' | 'shown' | 'failed';

interface ContractProps {
  address: string;
  stage: Stage;
  setStage: (stage: Stage) => void;
}

const Contract = ({ address, stage, setStage }: ContractProps) => (
  <Box flex={1}>
    {stage === 'loading' ? (
      <Center style={StyleSheet.absoluteFill}>
        <ActivityIndicator size="large" color={themeColors.primary100} />
      </Center>
    ) : null}
    <PdfDocument
      uri={address}
      style={{ flex: 1 }}
      onLoadComplete={() => setStage('shown')}
      onError={() => setStage('failed')}
    />
  </Box>
);

/** The partner's account contract, to be read and signed. */
export const MFOpenDCAccountSignContract = () => {
  const { t } = useTranslation();
  const [isAgreed, setIsAgreed] = useState(false);
  const [stage, setStage] = useState<Stage>('loading');
  const { address, isMissing, retry, signContract, isSigning } = useSignDCContract();
  const readAgain = () => {
    setIsAgreed(false);
    setStage('loading');
    retry();
  };

  if (isMissing || stage === 'failed')
    return (
      <WListState
        state="failed"
        what={t('mf_open_dc_sign_contract.unread')}
        onRetry={readAgain}
        padding={SCREEN_PADDING_HORIZONTAL}
        testIDScreen={ID}
      />
    );
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      {address ? (
        <Contract address={address} stage={stage} setStage={setStage} />
      ) : (
        <Center flex={1} gap={16}>
          <LoadingBar time={WRITING_TIME} />
          <Text color={themeColors.text70}>{t('mf_open_dc_sign_contract.loading')}</Text>
        </Center>
      )}
      <Box
        flexDirection="row"
        alignItems="center"
        gap={16}
        paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
        paddingTop={12}
      >
        <TouchArea
          isTicked={isAgreed}
          accessibilityLabel="sign-contract"
          isWithoutFeedback
          // Nobody signs what was not shown.
          disabled={stage !== 'shown'}
          flexDirection="row"
          alignItems="center"
          flex={1}
          gap={12}
          onPress={() => setIsAgreed(!isAgreed)}
        >
          <MFCheckBox checked={isAgreed} />
          <Text flex={1} size={12} lineHeight={18}>
            {t('mf_open_dc_sign_contract.agree')}
          </Text>
        </TouchArea>
      </Box>
      <WSubmitButton
        label={t('mf_open_dc_sign_contract.continue')}
        accessibilityLabel="continue"
        testIDScreen={ID}
        disabled={!isAgreed}
        onPress={signContract}
      />
      <Loading loading={isSigning} testIDScreen={ID} />
    </Box>
  );
};
