import type { ReactNode } from 'react';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, Text } from '@/libs/ui';

interface GuideStepProps {
  title: string;
  description: TextKey;
  icon: ReactNode;
}

/** One step; its description may hold words in bold and in italics. */
export const GuideStep = ({ title, description, icon }: GuideStepProps) => {
  const { t } = useTranslation();
  const runs = t(description).split(/(<(?:bold|italic)>.*?<\/(?:bold|italic)>)/s);
  return (
    <Box flexDirection="row" gap={16}>
      <Center width={56} height={56} borderRadius={28} backgroundColor={themeColors.primary10}>
        {icon}
      </Center>
      <Box flex={1} style={{ maxWidth: '90%' }}>
        <Text bold size={16} lineHeight={24}>
          {title}
        </Text>
        <Text color={themeColors.text80}>
          {runs.map((run, index) => {
            const [, markup, words] = /^<(bold|italic)>(.*)<\//s.exec(run) ?? [];
            if (!markup) return run;
            return (
              <Text
                key={index}
                bold={markup === 'bold'}
                color={themeColors.text80}
                style={markup === 'italic' ? { fontStyle: 'italic' } : undefined}
              >
                {words}
              </Text>
            );
          })}
        </Text>
      </Box>
    </Box>
  );
};
