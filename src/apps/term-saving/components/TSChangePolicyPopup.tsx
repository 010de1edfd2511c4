import type { Icon } from 'phosphor-react-native';
import { CalendarPlusIcon } from 'phosphor-react-native/src/icons/CalendarPlus';
import { PiggyBankIcon } from 'phosphor-react-native/src/icons/PiggyBank';
import type { ReactNode } from 'react';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, Text, WPolicyPopup } from '@/libs/ui';

/** When the money comes, and when its term begins. */
const ROWS: [deposit: TextKey[], begin: TextKey, addition?: TextKey][] = [
  [['ts_change_policy_popup.before_noon_friday'], 'ts_change_policy_popup.friday'],
  [
    [
      'ts_change_policy_popup.after_noon_friday',
      'ts_change_policy_popup.saturday',
      'ts_change_policy_popup.sunday',
    ],
    'ts_change_policy_popup.monday',
    'ts_change_policy_popup.next_week',
  ],
  [['ts_change_policy_popup.before_noon_last_working_day'], 'ts_change_policy_popup.same_day'],
  [['ts_change_policy_popup.after_noon_last_working_day'], 'ts_change_policy_popup.next_day_after_holiday'],
  [['ts_change_policy_popup.on_holiday'], 'ts_change_policy_popup.next_day_after_holiday'],
];

const Row = ({ left, right, isFirst }: { left: ReactNode; right: ReactNode; isFirst?: boolean }) => (
  <Box flexDirection="row" borderTopWidth={isFirst ? 0 : 1} borderColor={themeColors.primary40}>
    <Box flex={1} borderRightWidth={1} borderColor={themeColors.primary40}>
      {left}
    </Box>
    <Box flex={1} justifyContent="center">
      {right}
    </Box>
  </Box>
);

const CellText = ({ text, isItalic }: { text: TextKey; isItalic?: boolean }) => {
  const { t } = useTranslation();
  return (
    <Text
      semiBold={!isItalic}
      fontStyle={isItalic ? 'italic' : 'normal'}
      size={12}
      lineHeight={18}
      textAlign="center"
    >
      {t(text)}
    </Text>
  );
};

const Head = ({ icon: HeadIcon, text }: { icon: Icon; text: TextKey }) => (
  <Center flex={1} padding={8} backgroundColor={themeColors.primary10}>
    <HeadIcon size={28} color={themeColors.primary100} />
    <CellText text={text} />
  </Center>
);

interface TSChangePolicyPopupProps {
  visible: boolean;
  onRequestClose: () => void;
}

/** Explains when the term of a deposit begins. */
export const TSChangePolicyPopup = (popup: TSChangePolicyPopupProps) => {
  const { t } = useTranslation();
  return (
    <WPolicyPopup
      {...popup}
      title={t('ts_change_policy_popup.title')}
      description="ts_change_policy_popup.description"
      buttonLabel={t('ts_change_policy_popup.understand_label')}
    >
      <Row
        isFirst
        left={<Head icon={PiggyBankIcon} text="ts_change_policy_popup.deposit_time" />}
        right={<Head icon={CalendarPlusIcon} text="ts_change_policy_popup.term_begin" />}
      />
      {ROWS.map(([deposits, begin, addition]) => (
        <Row
          key={deposits[0]}
          left={deposits.map((text, index) => (
            <Center
              key={text}
              flex={1}
              padding={8}
              borderTopWidth={index ? 1 : 0}
              borderColor={themeColors.primary40}
            >
              <CellText text={text} />
            </Center>
          ))}
          right={
            <Center padding={8}>
              <CellText text={begin} />
              {addition ? <CellText isItalic text={addition} /> : null}
            </Center>
          }
        />
      ))}
    </WPolicyPopup>
  );
};
