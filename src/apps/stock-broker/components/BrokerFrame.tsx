import type { ReactNode } from 'react';
import { useTranslation } from '@/core/texts';
import {
  Box,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  STHeader,
  STSafeAreaView,
  type STHeaderProps,
} from '@/libs/ui';

interface BrokerFrameProps extends Pick<STHeaderProps, 'onBackPress' | 'roundBackIcon'> {
  /** The opening of the account unless given. */
  title?: string;
  children: ReactNode;
  /** Stays at the bottom. */
  footer?: ReactNode;
}

/** What the screens about the account at the broker stand in. */
export const BrokerFrame = ({ title, children, footer, ...header }: BrokerFrameProps) => {
  const { t } = useTranslation();
  return (
    <STSafeAreaView>
      <STHeader
        title={title ?? t('stock.open_ws_account.title')}
        paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
        {...header}
      />
      <ScrollView contentContainerStyle={{ flexGrow: 1, padding: SCREEN_PADDING_HORIZONTAL, gap: 12 }}>
        {children}
      </ScrollView>
      {footer ? (
        <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingVertical={12}>
          {footer}
        </Box>
      ) : null}
    </STSafeAreaView>
  );
};
