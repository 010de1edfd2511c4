import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Text, TouchArea } from '@/libs/ui';
import { savingGuides, type ConfiguredGuide } from './guides';

/** Web pages that explain savings. */
export const SavingUserGuides = ({ testIDScreen }: { testIDScreen: string }) => {
  const { t, tx } = useTranslation();
  const { data } = useQueryDocument<{ saving_user_guides: ConfiguredGuide[] }>(
    DocumentPath.configs_user_guides,
  );
  return (
    <Box>
      <Text bold size={16} lineHeight={24}>
        {t('sa_home.find_out_mavelo_saving')}
      </Text>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between">
        {savingGuides(data.saving_user_guides).map(({ code, title, icon: Glyph, link }, index) => (
          <TouchArea
            key={code}
            label="User guide"
            testID={`${testIDScreen}.saving_user_guide_${index}.touch_area`}
            width="48%"
            height={72}
            marginTop={12}
            paddingHorizontal={12}
            flexDirection="row"
            alignItems="center"
            borderRadius={16}
            backgroundColor={themeColors.supportItemBackgroundColor}
            onPress={() => navigate('WebViewScreen', { url: link })}
          >
            {Glyph ? <Glyph size={24} color={themeColors.primary100} /> : null}
            <Text semiBold flex={1} marginLeft={12} numberOfLines={3}>
              {tx(title)}
            </Text>
          </TouchArea>
        ))}
      </Box>
    </Box>
  );
};
