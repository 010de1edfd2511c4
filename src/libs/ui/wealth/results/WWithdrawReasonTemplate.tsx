import { useState } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { ScrollView } from '../../atoms/ScrollView';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { NavigationBar } from '../../molecules/NavigationBar';

const REASONS = [
  'withdraw_reason.reason_1',
  'withdraw_reason.reason_2',
  'withdraw_reason.reason_3',
  'withdraw_reason.reason_4',
  'withdraw_reason.reason_5',
] as const;

const shuffled = <Item,>(items: readonly Item[]) =>
  items
    .map((item) => ({ item, place: Math.random() }))
    .sort((a, b) => a.place - b.place)
    .map(({ item }) => item);

export interface WWithdrawReasonTemplateProps {
  /** Given the reason in the language shown, or nothing when the customer skips. */
  onPressReason: (reason?: string) => void;
}

/** Asks why the customer withdraws. The order changes, so that no reason gains from its place. */
export const WWithdrawReasonTemplate = ({ onPressReason: handleContinue }: WWithdrawReasonTemplateProps) => {
  const { t } = useTranslation();
  const [reasons] = useState(() => [...shuffled(REASONS), 'withdraw_reason.reason_other' as const]);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        right={
          <TouchArea accessibilityLabel="skip" onPress={() => handleContinue()}>
            <Text bold color={themeColors.primary100}>
              {t('common.skip')}
            </Text>
          </TouchArea>
        }
      />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        <Text bold size={20} lineHeight={28} textAlign="center" marginTop={16} marginBottom={24}>
          {t('withdraw_reason.question')}
        </Text>
        {reasons.map((reason) => (
          <TouchArea
            key={reason}
            accessibilityLabel={t(reason)}
            marginBottom={12}
            paddingVertical={14}
            paddingHorizontal={16}
            borderRadius={12}
            backgroundColor={themeColors.surfacePrimary}
            onPress={() => handleContinue(t(reason))}
          >
            <Text textAlign="center">{t(reason)}</Text>
          </TouchArea>
        ))}
      </ScrollView>
    </Box>
  );
};
