import type { Icon } from 'phosphor-react-native';
import { CalendarBlankIcon } from 'phosphor-react-native/src/icons/CalendarBlank';
import { CalendarCheckIcon } from 'phosphor-react-native/src/icons/CalendarCheck';
import { TrendUpIcon } from 'phosphor-react-native/src/icons/TrendUp';
import type { ReactNode } from 'react';
import { useIsPremium } from '@/core/state';
import { Trans, useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Button, Center, getWidth, ModalPanel, ScrollView, Text } from '@/libs/ui';

const AROUND_TABLE = 96;

const HEADERS: [icon: Icon, text: TextKey][] = [
  [CalendarBlankIcon, 'fs_change_policy_popup.header_item_1'],
  [CalendarCheckIcon, 'fs_change_policy_popup.header_item_2'],
  [TrendUpIcon, 'fs_change_policy_popup.header_item_3'],
];

/** The texts of a cell, one under the other. */
const ROWS: TextKey[][][] = [
  [
    ['fs_change_policy_popup.row_1_1'],
    ['fs_change_policy_popup.row_1_2'],
    ['fs_change_policy_popup.row_1_3'],
  ],
  [
    ['fs_change_policy_popup.row_2_1'],
    ['fs_change_policy_popup.row_2_2'],
    ['fs_change_policy_popup.row_2_3'],
  ],
  [
    ['fs_change_policy_popup.row_3_1'],
    ['fs_change_policy_popup.row_3_2'],
    ['fs_change_policy_popup.row_3_3'],
  ],
  [
    ['fs_change_policy_popup.row_4_1'],
    ['fs_change_policy_popup.row_4_2'],
    ['fs_change_policy_popup.row_4_3'],
  ],
  [
    [
      'fs_change_policy_popup.row_5_1_1',
      'fs_change_policy_popup.row_5_1_2',
      'fs_change_policy_popup.row_5_1_3',
    ],
    ['fs_change_policy_popup.row_5_2'],
    ['fs_change_policy_popup.row_5_3'],
  ],
  [
    ['fs_change_policy_popup.row_6_1'],
    ['fs_change_policy_popup.row_6_2'],
    ['fs_change_policy_popup.row_6_3'],
  ],
];

const Cells = ({ cells, isLast }: { cells: ReactNode[]; isLast?: boolean }) => (
  <Box flexDirection="row" borderBottomWidth={isLast ? 0 : 1} borderColor={themeColors.primary40}>
    {cells.map((cell, column) => (
      <Box
        key={column}
        width={(getWidth(100) - AROUND_TABLE) / cells.length}
        borderRightWidth={column < cells.length - 1 ? 1 : 0}
        borderColor={themeColors.primary40}
      >
        {cell}
      </Box>
    ))}
  </Box>
);

const HeaderItem = ({ icon: HeaderIcon, text }: { icon: Icon; text: string }) => (
  <Center flex={1} padding={8}>
    <HeaderIcon size={34} color={themeColors.primary100} />
    <Text semiBold size={12} lineHeight={18} textAlign="center">
      {text}
    </Text>
  </Center>
);

const Cell = ({ texts }: { texts: string[] }) =>
  texts.map((text, index) => (
    <Center
      key={index}
      flex={1}
      padding={8}
      borderTopWidth={index ? 1 : 0}
      borderColor={themeColors.primary40}
    >
      <Text semiBold size={12} lineHeight={18} textAlign="center">
        {text}
      </Text>
    </Center>
  ));

const Table = () => {
  const { t } = useTranslation();
  return (
    <ScrollView style={{ flexShrink: 1 }}>
      <Box borderWidth={1} borderRadius={8} borderColor={themeColors.primary40} overflow="hidden">
        <Cells
          cells={HEADERS.map(([icon, text]) => (
            <HeaderItem key={text} icon={icon} text={t(text)} />
          ))}
        />
        {ROWS.map((row, index) => (
          <Cells
            key={index}
            isLast={index === ROWS.length - 1}
            cells={row.map((texts, column) => (
              <Cell key={column} texts={texts.map((text) => t(text))} />
            ))}
          />
        ))}
      </Box>
    </ScrollView>
  );
};

interface FSChangePolicyPopupProps {
  visible: boolean;
  onRequestClose: () => void;
}

/** Explains from when on a change of the flexible savings counts. */
export const FSChangePolicyPopup = ({ visible, onRequestClose }: FSChangePolicyPopupProps) => {
  const { t } = useTranslation();
  const isPremium = useIsPremium();
  return (
    <ModalPanel
      isVisible={visible}
      animationIn="fadeIn"
      animationOut="fadeOut"
      backdropOpacity={isPremium ? 0.9 : 0.2}
      onBackdropPress={onRequestClose}
      onBackButtonPress={onRequestClose}
      style={{ padding: 24, justifyContent: 'center' }}
    >
      <Box maxHeight={588} padding={23} borderRadius={16} backgroundColor={themeColors.popupBackground}>
        <Text bold size={18} lineHeight={26} textAlign="center">
          {t('fs_change_policy_popup.title')}
        </Text>
        <Text marginTop={8} marginBottom={16} textAlign="center" color={themeColors.text80}>
          <Trans
            i18nKey="fs_change_policy_popup.description"
            components={{ italic: <Text fontStyle="italic" color={themeColors.text80} /> }}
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
