import { PlusIcon } from 'phosphor-react-native/src/icons/Plus';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, Text, TouchArea } from '@/libs/ui';

/** What the balance card says to a customer who holds nothing yet. */
export const StartInvesting = ({ onPlusPress, id }: { onPlusPress?: () => void; id: string }) => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center">
      <Box flex={1} marginRight={16}>
        <Text bold size={16} lineHeight={24} testID={`${id}.not_invested_card_title.text`}>
          {t('home.not_invested_card_title')}
        </Text>
        <Text marginTop={4} color={themeColors.text60} testID={`${id}.not_invested_card_description.text`}>
          {t('home.not_invested_card_description')}
        </Text>
      </Box>
      <Box testID={`${id}.balance_plus_container.box`}>
        <TouchArea
          testID={`${id}.balance_plus.touch_area`}
          spokenLabel={t('home.not_invested_card_title')}
          onPress={onPlusPress}
        >
          <Center
            width={44}
            height={44}
            borderRadius={22}
            backgroundColor={themeColors.primary100}
            testID={`${id}.balance_plus.box`}
          >
            <PlusIcon
              size={20}
              weight="bold"
              color={themeColors.iconInButton}
              testID={`${id}.balance_plus.icon`}
            />
          </Center>
        </TouchArea>
      </Box>
    </Box>
  );
};
