/*
 * Lays out the last look at an order: logo, title and value on top, the caller's details below,
 * and a confirm button that stays put under the scrolling part. It keeps no state and sends
 * nothing itself. A press goes to `onConfirm`, and the caller reports progress back through the
 * two loading flags.
 */
import type { ReactNode } from 'react';
import { goBack } from '@/core/navigation';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Center } from '../../molecules/Center';
import { ScrollView } from '../../atoms/ScrollView';
import { STHeader } from '../frame/STHeader';
import { STSafeAreaView } from '../frame/STSafeAreaView';
import { STButton } from '../STButton';
import { STStockLogo } from '../STListTile';
import { STText } from '../STText';

interface STConfirmOrderTemplateProps {
  logo: string;
  title: string;
  /** What the order is worth, or its number of shares. */
  value: string;
  /**
   * A key that is translated here, unlike `title` and `value`, which are shown as they come.
   */
  confirmLabel: TextKey;
  /**
   * This and `isSending` look the same to the customer: either one puts the button into its
   * loading state.
   */
  isLoading?: boolean;
  isSending?: boolean;
  /**
   * Takes no arguments, so the caller must still hold the order that is shown here.
   */
  onConfirm: () => void;
  children: ReactNode;
}

/** An order as it will be placed, before it is released. */
export const STConfirmOrderTemplate = (props: STConfirmOrderTemplateProps) => {
  const { logo, title, value, confirmLabel, isLoading, isSending, onConfirm, children } = props;
  const { t } = useTranslation();
  return (
    <STSafeAreaView>
      <STHeader roundBackIcon onBackPress={goBack} paddingHorizontal={24} />
      <ScrollView contentContainerStyle={{ padding: 24, gap: 24 }}>
        <Center>
          <STStockLogo logo={logo} size={64} />
          <STText role="heading" marginTop={16} color={themeColors.text70}>
            {title}
          </STText>
          <STText bold size={32} lineHeight={44} color={themeColors.primary100}>
            {value}
          </STText>
        </Center>
        {children}
      </ScrollView>
      <Box paddingHorizontal={24} paddingVertical={12}>
        <STButton
          title={t(confirmLabel)}
          accessibilityLabel="confirm-order"
          loading={isSending || isLoading}
          onPress={onConfirm}
        />
      </Box>
    </STSafeAreaView>
  );
};
