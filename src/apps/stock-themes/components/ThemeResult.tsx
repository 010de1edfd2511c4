import type { ReactNode } from 'react';
import { useBackHandler } from '@/core/hooks';
import { popTo, useWayOut } from '@/core/navigation';
import {
  Box,
  ScrollView,
  STButton,
  STCheckSuccess,
  STSafeAreaView,
  STWarningBox,
  useAnnounced,
} from '@/libs/ui';
import { Headline } from './Headline';
import { OrderFacts, type Fact } from './OrderFacts';

interface ThemeResultProps {
  logo?: string | null;
  /** How it stands. */
  result: 'PENDING' | 'SUCCESS' | 'FAILED';
  title: string;
  amount: string;
  facts: readonly Fact[];
  warning?: string;
  /** Of the way back to the theme. */
  buttonTitle: string;
  buttonId: string;
  /** Below the facts. */
  children?: ReactNode;
}

/** What has become of an order or a payment for a theme. From here every way leads back to the theme. */
export const ThemeResult = (props: ThemeResultProps) => {
  const { logo, result, title, amount, facts, warning, buttonTitle, buttonId, children } = props;
  // It may have changed while the customer was reading on.
  useAnnounced(title);
  const wayOut = useWayOut();
  const seeTheme = () => void wayOut(() => popTo('STThemeDetail'));
  useBackHandler(seeTheme);
  return (
    <STSafeAreaView>
      <ScrollView contentContainerStyle={{ padding: 24, gap: 16 }}>
        {result === 'SUCCESS' ? (
          <Box alignSelf="center">
            <STCheckSuccess size={120} />
          </Box>
        ) : null}
        <Headline
          logo={logo}
          isWaiting={result === 'PENDING'}
          isPale={result !== 'SUCCESS'}
          title={title}
          amount={amount}
        />
        {warning ? (
          <Box flexDirection="row">
            <STWarningBox content={warning} />
          </Box>
        ) : null}
        <OrderFacts rows={facts} />
        {children}
      </ScrollView>
      <Box paddingHorizontal={24} paddingVertical={12}>
        <STButton title={buttonTitle} accessibilityLabel={buttonId} onPress={seeTheme} />
      </Box>
    </STSafeAreaView>
  );
};
