import type { Icon } from 'phosphor-react-native';
import { CalendarPlusIcon } from 'phosphor-react-native/src/icons/CalendarPlus';
import { PiggyBankIcon } from 'phosphor-react-native/src/icons/PiggyBank';
import type { ReactNode } from 'react';
import { useIsPremium } from '@/core/state';
import { Trans, useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Button, Center, ModalPanel, ScrollView, Text } from '@/libs/ui';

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

const LINE = { borderColor: themeColors.primary40 };

const Row = ({ left, right, isFirst }: { left: ReactNode; right: ReactNode; isFirst?: boolean }) => (
  <Box flexDirection="row" borderTopWidth={isFirst ? 0 : 1} {...LINE}>
    <Box flex={1} borderRightWidth={1} {...LINE}>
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

const Table = () => (
  <ScrollView style={{ flexShrink: 1 }}>
    <Box borderWidth={1} borderRadius={8} overflow="hidden" {...LINE}>
      <Row
        isFirst
        left={<Head icon={PiggyBankIcon} text="ts_change_policy_popup.deposit_time" />}
        right={<Head icon={CalendarPlusIcon} text="ts_change_policy_popup.term_begin" />}
      />
      {ROWS.map(([deposits, begin, addition]) => (
        <Row
          key={deposits[0]}
          left={deposits.map((text, index) => (
            <Center key={text} flex={1} padding={8} borderTopWidth={index ? 1 : 0} {...LINE}>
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
    </Box>
  </ScrollView>
);

interface TSChangePolicyPopupProps {
  visible: boolean;
  onRequestClose: () => void;
}

/** Explains when the term of a deposit begins. */
export const TSChangePolicyPopup = ({ visible, onRequestClose }: TSChangePolicyPopupProps) => {
  const { t } = useTranslation();
  const isPremium = useIsPremium();
  return (
    <ModalPanel
      isVisible={visible}
      animationIn="fadeIn"
      animationOut="fadeOut"
      hideModalContentWhileAnimating
      backdropOpacity={isPremium ? 0.9 : 0.2}
      onBackdropPress={onRequestClose}
      onBackButtonPress={onRequestClose}
      style={{ padding: 24, justifyContent: 'center' }}
    >
      <Box maxHeight={588} padding={23} borderRadius={16} backgroundColor={themeColors.popupBackground}>
        <Text bold size={18} lineHeight={26} textAlign="center">
          {t('ts_change_policy_popup.title')}
        </Text>
        <Text marginTop={8} marginBottom={16} textAlign="center" color={themeColors.text80}>
          <Trans
            i18nKey="ts_change_policy_popup.description"
            components={{ bold: <Text bold color={themeColors.text80} /> }}
          />
        </Text>
        <Table />
        <Button
          marginTop={16}
          label={t('ts_change_policy_popup.understand_label')}
          accessibilityLabel="on-press-close-change-policy-modal"
          onPress={onRequestClose}
        />
      </Box>
    </ModalPanel>
  );
};
