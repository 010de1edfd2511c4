import type { Icon } from 'phosphor-react-native';
import { BookOpenIcon } from 'phosphor-react-native/src/icons/BookOpen';
import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { QuestionIcon } from 'phosphor-react-native/src/icons/Question';
import { StarIcon } from 'phosphor-react-native/src/icons/Star';
import type { Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigate } from '@/core/navigation';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import {
  BottomSheet,
  Box,
  Caption,
  Center,
  Text,
  TouchArea,
  useBottomSheet,
  WButton,
  type BottomSheetRef,
} from '@/libs/ui';
import { GROUP_OPTIONS_LINK } from '../../constants';

interface GSOptionsGroupProps {
  ref: Ref<BottomSheetRef>;
  onLeaveGroup: () => void;
  disabledLeaveGroup: boolean;
  hasPaidIn: boolean;
}

const PAGES: [icon: Icon, text: TextKey, setting: string][] = [
  [StarIcon, 'bottom_sheet_group_details.policy_campaign', 'Policy'],
  [BookOpenIcon, 'bottom_sheet_group_details.participation_instructions', 'Guiding'],
  [QuestionIcon, 'bottom_sheet_group_details.FAQs', 'Q&A '],
];

const Entries = ({ onLeaveGroup, disabledLeaveGroup, hasPaidIn }: Omit<GSOptionsGroupProps, 'ref'>) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { close } = useBottomSheet();
  const logEvent = useLogEvent();
  const read = (setting: string, url = '') => {
    logEvent('setting_group', { setting });
    close();
    navigate('WebViewScreen', { url });
  };
  const leave = () => {
    logEvent('setting_group', { setting: 'leave_group' });
    close();
    onLeaveGroup();
  };
  return (
    <Box padding={24} paddingBottom={bottom + 16}>
      {PAGES.map(([PageIcon, text, setting], position) => (
        <TouchArea
          key={text}
          accessibilityLabel={`press-${text}`}
          flexDirection="row"
          alignItems="center"
          paddingVertical={12}
          onPress={() => read(setting, GROUP_OPTIONS_LINK[position])}
        >
          <Center width={40} height={40} borderRadius={12} backgroundColor={themeColors.primary10}>
            <PageIcon size={20} color={themeColors.primary100} />
          </Center>
          <Text bold flex={1} marginLeft={12} marginRight={12}>
            {t(text)}
          </Text>
          <CaretRightIcon size={16} color={themeColors.text60} />
        </TouchArea>
      ))}
      <WButton
        variation="secondary-danger"
        label={t('bottom_sheet_group_details.leave_group')}
        accessibilityLabel="Leave-group"
        minHeight={48}
        marginTop={16}
        disabled={disabledLeaveGroup}
        onPress={leave}
      />
      {hasPaidIn ? (
        <Caption textAlign="center" marginTop={8}>
          {t('bottom_sheet_group_details.leave_after_start')}
        </Caption>
      ) : null}
    </Box>
  );
};

/** What there is to know about a group, and the way out of it. */
export const GSOptionsGroup = ({ ref, ...entries }: GSOptionsGroupProps) => (
  <BottomSheet ref={ref}>
    <Entries {...entries} />
  </BottomSheet>
);
