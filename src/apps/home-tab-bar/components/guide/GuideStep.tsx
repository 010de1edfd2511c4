import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import type { ReactNode } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, HStack, Text, Unseen } from '@/libs/ui';

interface GuideStepProps {
  isDone?: boolean;
  /** Of the circle while the step is not done. */
  color?: string;
  title: string;
  /** Below the title. */
  tag?: ReactNode;
  description?: string;
  /** What can be done now, at the right. */
  action?: ReactNode;
  children?: ReactNode;
}

/** One step towards a first purchase. */
export const GuideStep = ({ isDone, color, title, tag, description, action, children }: GuideStepProps) => {
  const { t } = useTranslation();
  return (
    <Box paddingHorizontal={16} paddingVertical={14}>
      <HStack gap={12}>
        {isDone ? (
          <Box>
            <Unseen>{t('common.done')}</Unseen>
            <CheckCircleIcon size={22} weight="fill" color={themeColors.positive100} />
          </Box>
        ) : (
          <Box
            width={20}
            height={20}
            borderRadius={10}
            borderWidth={2}
            borderColor={color ?? themeColors.text20}
          />
        )}
        <Box flex={1}>
          <Text bold>{title}</Text>
          {tag}
          {description ? (
            <Text size={12} lineHeight={18} numberOfLines={3} color={themeColors.text60}>
              {description}
            </Text>
          ) : null}
        </Box>
        {action}
      </HStack>
      {children}
    </Box>
  );
};
