import { useState, type ReactNode } from 'react';
import { usePlacing } from '@/core/hooks';
import { replaceSteps, type RouteName } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showFailure } from '@/core/toast';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WFacts,
  WSubmitButton,
  WUnclearResult,
  type WFactsProps,
} from '@/libs/ui';
import type { createBuyRequest } from '../api/market';

interface TradingConfirmationProps extends Pick<WFactsProps, 'facts'> {
  texts: 'trading_buy_confirm' | 'trading_sell_confirm';
  note: string;
  /** Over the button. */
  header?: ReactNode;
  create: () => ReturnType<typeof createBuyRequest>;
  /** Is given the new request's id, and answers what opens its next screen. */
  onCreated: (id: string) => () => void;
  /** The screens that led here. They are left once the request may exist: nobody comes back to a button that would send it again. */
  steps: readonly RouteName[];
  testIDScreen: string;
}

/** The last look at shares before they are bought or put up for sale. */
export const TradingConfirmation = (props: TradingConfirmationProps) => {
  const { texts, facts, note, header, create, onCreated, steps, testIDScreen } = props;
  const { t } = useTranslation();
  const [isUnclear, setIsUnclear] = useState(false);
  const [placeOnce, isPlacing] = usePlacing(async () => {
    const { answer, refusal } = await create();
    if (answer) return onCreated(answer);
    if (refusal) showFailure(refusal);
    else setIsUnclear(true);
  });
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t(`${texts}.title`)} testIDScreen={testIDScreen} />
      {isUnclear ? (
        <WUnclearResult
          title={t(`${texts}.unclear_title`)}
          description={t(`${texts}.unclear_description`)}
          label={t('trading_buy_confirm.see_requests')}
          accessibilityLabel="see_requests"
          onPress={() => replaceSteps(steps, 'RETradingManagementScreen')}
          testIDScreen={testIDScreen}
        />
      ) : (
        <>
          <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 16 }}>
            <WFacts facts={facts} />
            <Text color={themeColors.text70}>{note}</Text>
          </ScrollView>
          <WSubmitButton
            separateLine
            header={header}
            label={t('common.confirm')}
            accessibilityLabel="confirm"
            testIDScreen={testIDScreen}
            loading={isPlacing}
            onPress={placeOnce}
          />
        </>
      )}
    </Box>
  );
};
