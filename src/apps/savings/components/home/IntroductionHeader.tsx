import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { Box, Text, WLink } from '@/libs/ui';
import { useIntroductionLink } from '../../logic/useIntroductionLink';

interface IntroductionHeaderProps {
  kind: 'fs' | 'ts';
  title: string;
}

/** The heading of a kind of savings, with the way to the page that introduces it. */
export const IntroductionHeader = ({ kind, title }: IntroductionHeaderProps) => {
  const { t } = useTranslation();
  const page = useIntroductionLink(kind);
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" marginBottom={12}>
      <Text bold size={16} lineHeight={24}>
        {title}
      </Text>
      {page ? (
        <WLink
          label={t('common.introduction')}
          accessibilityLabel={`saving_introduction_${kind}`}
          onPress={() =>
            navigate('WebViewScreen', { url: page.url, title: page.title || t('common.introduction') })
          }
        />
      ) : null}
    </Box>
  );
};
