import type { Icon } from 'phosphor-react-native';
import { CalendarBlankIcon } from 'phosphor-react-native/src/icons/CalendarBlank';
import { CalendarCheckIcon } from 'phosphor-react-native/src/icons/CalendarCheck';
import { TrendUpIcon } from 'phosphor-react-native/src/icons/TrendUp';
import type { ReactNode } from 'react';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, getWidth, Text, WPolicyPopup } from '@/libs/ui';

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

interface FSChangePolicyPopupProps {
  visible: boolean;
  onRequestClose: () => void;
}

/** Explains from when on a change of the flexible savings counts. */
export const FSChangePolicyPopup = (popup: FSChangePolicyPopupProps) => {
  const { t } = useTranslation();
  return (
    <WPolicyPopup
      {...popup}
      title={t('fs_change_policy_popup.title')}
      description="fs_change_policy_popup.description"
      buttonLabel={t('ts_change_policy_popup.understand_label')}
    >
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
    </WPolicyPopup>
  );
};
