import { useState } from 'react';
import { navigate, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { colorSet, themeColors } from '@/core/theme';
import { Box, Button, Center, Loading, NavigationBar, Text, WSubmitButton } from '@/libs/ui';
import { PdfView } from '@/platform/pdf';
import { useContractBack } from '../../logic/useContractBack';
import { ContractConfirmModal } from './ContractConfirmModal';
import { useContractPreview } from './useContractPreview';

const ID = 'contract_screen';
/** The dialog is gone by then. */
const DIALOG_CLOSES = 500;

const Unread = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation();
  return (
    <Center flex={1} padding={24}>
      <Text textAlign="center" marginBottom={16}>
        {t('contract.unread')}
      </Text>
      <Button alignSelf="stretch" variation="secondary" label={t('common.retry')} onPress={onRetry} />
    </Center>
  );
};

/** The customer's own contract, to be read and signed. */
export const ContractScreen = () => {
  const { t } = useTranslation();
  const { preventGoBack = false, backToScreen } = useRouteParams('ContractScreen');
  const phone = useAppSelector(({ user }) => user?.phone);
  const email = useAppSelector(({ user }) => user?.email);
  const [isAsking, setIsAsking] = useState(false);
  const { url, isLoading, showDocument, loseDocument, retry } = useContractPreview();
  useContractBack(preventGoBack);

  const accept = () => {
    setIsAsking(false);
    const target = phone
      ? ({ type: 'phone', input: phone } as const)
      : ({ type: 'email', input: email ?? '' } as const);
    setTimeout(
      () => navigate('ContractOTPInputScreen', { preventGoBack, backToScreen, ...target }),
      DIALOG_CLOSES,
    );
  };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('contract.title')} {...(preventGoBack && { left: null })} testIDScreen={ID} />
      <Box flex={1}>
        {url ? (
          <PdfView
            uri={url}
            style={{ flex: 1, backgroundColor: colorSet.white }}
            onLoadComplete={showDocument}
            onError={loseDocument}
          />
        ) : null}
        {!url && !isLoading ? <Unread onRetry={retry} /> : null}
        <Loading loading={isLoading} useAsViewLayer testIDScreen={ID} />
      </Box>
      <WSubmitButton
        label={t('contract.confirm')}
        accessibilityLabel="show_confirm"
        testIDScreen={ID}
        separateLine
        disabled={isLoading}
        onPress={() => setIsAsking(true)}
      />
      <ContractConfirmModal
        isVisible={isAsking}
        closeModal={() => setIsAsking(false)}
        onPress={accept}
        testIDScreen={ID}
      />
    </Box>
  );
};
