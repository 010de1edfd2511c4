import type { Icon } from 'phosphor-react-native';
import { ChatCircleDotsIcon } from 'phosphor-react-native/src/icons/ChatCircleDots';
import { EnvelopeSimpleIcon } from 'phosphor-react-native/src/icons/EnvelopeSimple';
import { PhoneIcon } from 'phosphor-react-native/src/icons/Phone';
import { QuestionIcon } from 'phosphor-react-native/src/icons/Question';
import type { Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openUrl } from '@/platform/open-url';
import { Config } from '@/core/config';
import { SUPPORT_URL } from '@/core/constants';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useStartChat } from '@/core/support-chat';
import { t, Trans, useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { BottomSheet, type BottomSheetRef } from '../../molecules/BottomSheet';
import { WMenuItem } from '../dialogs/WMenuItem';

const HEIGHT = 325;

export interface WSupportBottomSheetProps {
  /** Called after every row's action, for instance to close the sheet. */
  callBackPressItem?: () => void;
  ref?: Ref<BottomSheetRef | null>;
}

/** The tag's fill in the colour of the customer's tier, and a text that can be read on it. */
const priorityLook = (tier?: string | null) => {
  const { golden100, diamond, gold, silver, transparent, text100, mono100, white } = themeColors;
  switch (tier) {
    case 'priority':
    case 'private':
      return { tagColors: [golden100], tagTextColor: mono100 };
    case 'diamond':
      return { tagColors: [diamond], tagTextColor: white };
    case 'gold':
      return { tagColors: [gold], tagTextColor: mono100 };
    case 'silver':
      return { tagColors: [silver], tagTextColor: mono100 };
    default:
      return { tagColors: [transparent], tagTextColor: text100 };
  }
};

/** What marks the support of customers who come first. */
export const usePriorityTag = (label: TextKey) => {
  const { tier, customerTieringEnableFlag } = useAppSelector((state) => state.userTier);
  if (!customerTieringEnableFlag || !tier?.tierBenefit?.priorityHotlineEnabled) return {};
  return { tag: t(label), ...priorityLook(tier.name) };
};

const openQuestions = () => navigate('WebViewScreen', { url: SUPPORT_URL, title: t('side_menu.support') });

interface Way {
  id: string;
  label: TextKey;
  icon: Icon;
  isTagged: boolean;
  open: () => unknown;
}

const useWays = (): Way[] => {
  const startChat = useStartChat();
  return [
    {
      id: 'direct_chat',
      label: 'support_bottom_sheet.direct_chat',
      icon: ChatCircleDotsIcon,
      isTagged: true,
      open: () => startChat(),
    },
    {
      id: 'hotline_24_7',
      label: 'support_bottom_sheet.hotline_24_7',
      icon: PhoneIcon,
      isTagged: true,
      open: () => openUrl(`tel:${Config.SUPPORT_HOTLINE}`),
    },
    {
      id: 'email',
      label: 'support_bottom_sheet.email',
      icon: EnvelopeSimpleIcon,
      isTagged: true,
      open: () => openUrl(`mailto:${Config.SUPPORT_EMAIL}`),
    },
    {
      id: 'question',
      label: 'support_bottom_sheet.question',
      icon: QuestionIcon,
      isTagged: false,
      open: openQuestions,
    },
  ];
};

/** The ways to reach support. */
export const WSupportBottomSheet = ({ callBackPressItem, ref }: WSupportBottomSheetProps) => {
  useTranslation();
  const { bottom } = useSafeAreaInsets();
  const tag = usePriorityTag('support_bottom_sheet.priority');
  const ways = useWays();
  return (
    <BottomSheet ref={ref} snapPoints={[HEIGHT + bottom]}>
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingTop={8}>
        {ways.map(({ id, label, icon: WayIcon, isTagged, open }) => (
          <WMenuItem
            key={id}
            accessibilityLabel={id}
            testIDScreen="support_bottom_sheet"
            icon={<WayIcon size={20} color={themeColors.generalIconColor} />}
            iconSize={24}
            backgroundColor={themeColors.popupBackground}
            label={
              <Text semiBold flexShrink={1}>
                <Trans i18nKey={label} components={{ italic: <Text semiBold fontStyle="italic" /> }} />
              </Text>
            }
            {...(isTagged && tag)}
            onPress={() => {
              open();
              callBackPressItem?.();
            }}
          />
        ))}
      </Box>
    </BottomSheet>
  );
};
