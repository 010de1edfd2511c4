import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, SCREEN_PADDING_HORIZONTAL, ScrollView, Text, WLink, WUnread } from '@/libs/ui';
import { useAddressNames } from './useAddressNames';

const ID = 'update_address_done_screen';
const LINES = ['city', 'district', 'ward', 'address'] as const;

/** Where the customer lives. */
export const UpdateAddressDoneScreen = () => {
  const { t } = useTranslation();
  const { retry, ...names } = useAddressNames();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t('update_address.title')}
        onBack={() => navigate('UserProfileScreen')}
        right={
          <WLink
            label={t('update_address.change')}
            accessibilityLabel="update-address"
            onPress={() => navigate('UpdateAddressScreen')}
          />
        }
        testIDScreen={ID}
      />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 16 }}>
        {retry ? <WUnread what={t('common.data')} onRetry={retry} testIDScreen={ID} /> : null}
        {LINES.map((line) => (
          <Box key={line} gap={8}>
            <Text>{t(`update_address.${line}`)}</Text>
            <Box
              minHeight={48}
              justifyContent="center"
              paddingVertical={12}
              paddingHorizontal={16}
              borderWidth={1}
              borderRadius={8}
              borderColor={themeColors.inputBorder}
              backgroundColor={themeColors.inputBackground}
            >
              <Text bold testID={`${ID}.${line}.text`}>
                {names[line]}
              </Text>
            </Box>
          </Box>
        ))}
      </ScrollView>
    </Box>
  );
};
