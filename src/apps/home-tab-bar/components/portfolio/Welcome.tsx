import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box, Button, getWidth, Image, Text } from '@/libs/ui';

const PICTURE = 'static/mavelo-apps-v2/portfolio/welcome.png';

/** What a customer without anything sees in place of a portfolio. */
export const Welcome = ({ onStart, testIDScreen }: { onStart: () => void; testIDScreen: string }) => {
  const { t } = useTranslation();
  return (
    <Box flexGrow={1} alignItems="center" justifyContent="center" padding={24}>
      <Image
        source={{ uri: fromCDN(PICTURE) }}
        width={getWidth(70)}
        height={getWidth(60)}
        resizeMode="contain"
        useFastImage
      />
      <Text marginTop={24} textAlign="center" color={themeColors.text60}>
        {t('portfolio.title')}
      </Text>
      <Text bold size={18} lineHeight={26} marginTop={4} marginBottom={24} textAlign="center">
        {t('portfolio.subtitle')}
      </Text>
      <Button
        alignSelf="stretch"
        label={t('portfolio.invest_now')}
        accessibilityLabel="invest_now"
        testIDScreen={testIDScreen}
        onPress={onStart}
      />
    </Box>
  );
};
