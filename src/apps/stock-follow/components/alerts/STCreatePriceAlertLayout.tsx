import type { ReactNode } from 'react';
import { useTranslation } from '@/core/texts';
import { Box, ScrollView, STButton, STHeader, STSafeAreaView, TypingPage } from '@/libs/ui';

interface STCreatePriceAlertLayoutProps {
  children: ReactNode;
  disabledCreate: boolean;
  isCreating: boolean;
  onCreateAlert: () => void;
}

/** The frame of the screens that create an alert: its button stays above the keyboard. */
export const STCreatePriceAlertLayout = (props: STCreatePriceAlertLayoutProps) => {
  const { t } = useTranslation();
  const label = t('stock.stock_price_alert.create_price_alert_label');
  return (
    <STSafeAreaView>
      <TypingPage>
        <STHeader title={label} titleSize={18} paddingHorizontal={24} />
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ padding: 24 }}>
          {props.children}
        </ScrollView>
        <Box paddingHorizontal={24} paddingVertical={12}>
          <STButton
            bold
            title={label}
            accessibilityLabel="create-price-alert"
            disabled={props.disabledCreate}
            loading={props.isCreating}
            onPress={props.onCreateAlert}
          />
        </Box>
      </TypingPage>
    </STSafeAreaView>
  );
};
