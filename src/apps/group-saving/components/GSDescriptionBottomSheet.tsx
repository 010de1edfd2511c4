import type { Icon } from 'phosphor-react-native';
import { MagnifyingGlassIcon } from 'phosphor-react-native/src/icons/MagnifyingGlass';
import { PaperPlaneTiltIcon } from 'phosphor-react-native/src/icons/PaperPlaneTilt';
import { ShieldCheckIcon } from 'phosphor-react-native/src/icons/ShieldCheck';
import type { Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import {
  BottomSheet,
  type BottomSheetRef,
  Box,
  Button,
  Center,
  Image,
  Text,
  useBottomSheet,
} from '@/libs/ui';
import { GSCloseCircle } from './GSCloseCircle';

const PICTURE = fromCDN('static/mavelo-apps-v2/group-saving/group-saving-permission.png');

/** What the phone book is good for. */
const REASONS: [Icon, TextKey][] = [
  [MagnifyingGlassIcon, 'gs_landing_page.find_friends'],
  [PaperPlaneTiltIcon, 'gs_landing_page.invite_friends'],
  [ShieldCheckIcon, 'gs_landing_page.keep_contacts'],
];

interface GSDescriptionBottomSheetProps {
  ref: Ref<BottomSheetRef>;
  labelButton?: string;
  onPress: () => void;
  testIDScreen: string;
}

const Reason = ({ of: [ReasonIcon, text] }: { of: (typeof REASONS)[number] }) => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center">
      <Center width={36} height={36} borderRadius={18} backgroundColor={themeColors.primary10}>
        <ReasonIcon size={18} color={themeColors.primary100} />
      </Center>
      <Text flex={1} marginLeft={12}>
        {t(text)}
      </Text>
    </Box>
  );
};

const CloseButton = ({ testIDScreen }: { testIDScreen: string }) => {
  const { close } = useBottomSheet();
  return (
    <Box position="absolute" top={16} right={16}>
      <GSCloseCircle
        label="close-bottom-menu"
        tapId="close-bottom-menu"
        backgroundColor={themeColors.surfacePrimary}
        testID={`${testIDScreen}.close_phone_book.touch_area`}
        onPress={() => close()}
      />
    </Box>
  );
};

/** Says why the app wants to read the phone book, before the phone asks. */
export const GSDescriptionBottomSheet = ({
  ref,
  labelButton,
  onPress,
  testIDScreen,
}: GSDescriptionBottomSheetProps) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet ref={ref} handleHeight={0}>
      <Image
        source={{ uri: PICTURE }}
        width="100%"
        height={180}
        resizeMode="cover"
        borderTopLeftRadius={16}
        borderTopRightRadius={16}
      />
      <CloseButton testIDScreen={testIDScreen} />
      <Box padding={24} paddingBottom={bottom + 16}>
        <Text extraBold size={18} lineHeight={26}>
          {t('gs_landing_page.bottom_sheet_info_title')}
        </Text>
        <Text marginTop={8} color={themeColors.text70}>
          {t('gs_landing_page.bottom_sheet_info_desciption')}
        </Text>
        <Box gap={12} marginVertical={20}>
          {REASONS.map((reason) => (
            <Reason key={reason[1]} of={reason} />
          ))}
        </Box>
        <Button
          label={labelButton ?? t('common.continue')}
          accessibilityLabel="continue"
          tapId="continue"
          testIDScreen={`${testIDScreen}.phone_book`}
          onPress={onPress}
        />
      </Box>
    </BottomSheet>
  );
};
