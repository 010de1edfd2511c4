import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { navigate, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { colorSet, themeColors } from '@/core/theme';
import {
  Box,
  Button,
  Center,
  NavigationBar,
  PdfDocument,
  Text,
  WPlaceholder,
  WSubmitButton,
} from '@/libs/ui';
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

const LINES = ['60%', '30%', '100%', '100%', '80%', '100%', '100%', '50%'] as const;

/** Covers the document until it is drawn. */
const Awaited = () => (
  <Box style={StyleSheet.absoluteFill} padding={32} gap={16} backgroundColor={colorSet.white}>
    {LINES.map((width, line) => (
      <WPlaceholder key={line} width={width} />
    ))}
  </Box>
);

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
          <PdfDocument
            uri={url}
            style={{ flex: 1, backgroundColor: colorSet.white }}
            onLoadComplete={showDocument}
            onError={loseDocument}
          />
        ) : null}
        {!url && !isLoading ? <Unread onRetry={retry} /> : null}
        {isLoading ? <Awaited /> : null}
      </Box>
      <WSubmitButton
        label={t('contract.confirm')}
        accessibilityLabel="show_confirm"
        testIDScreen={ID}
        separateLine
        // Nobody signs what was not shown.
        disabled={isLoading || !url}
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
