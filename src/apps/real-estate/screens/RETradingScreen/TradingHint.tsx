import { useState } from 'react';
import { RETradingHintIcon } from '@/assets/icons/RETradingHintIcon';
import { saveAppSetting, useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Caption, CloseButton, Text } from '@/libs/ui';

/** Tells on the first visit what trading is. */
export const TradingHint = ({ testIDScreen }: { testIDScreen: string }) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(({ appSetting }) => appSetting.isShowRETradingIntroCard);
  const [isClosed, setIsClosed] = useState(false);
  if (!isDue || isClosed) return null;
  const hide = () => {
    setIsClosed(true);
    dispatch(saveAppSetting({ isShowRETradingIntroCard: false }));
  };
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap={12}
      padding={16}
      marginBottom={12}
      borderRadius={16}
      backgroundColor={themeColors.primary10}
    >
      <RETradingHintIcon width={72} height={72} />
      <Box flex={1}>
        <Text bold marginRight={20}>
          {t('re_trading.trading_hint_title')}
        </Text>
        <Caption marginTop={4}>{t('re_trading.trading_hint_content')}</Caption>
      </Box>
      <Box position="absolute" top={10} right={10}>
        <CloseButton
          size={18}
          accessibilityLabel="hide-hint"
          testID={`${testIDScreen}.trading_hint_hide_hint.touch_area`}
          onPress={hide}
        />
      </Box>
    </Box>
  );
};
