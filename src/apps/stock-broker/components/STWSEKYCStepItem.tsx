import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import type { ReactNode } from 'react';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, STText } from '@/libs/ui';

export interface STWSEKYCStepItemProps {
  index: number;
  title: TextKey;
  description?: TextKey;
  children?: ReactNode;
  /** The step is done. */
  success?: boolean;
  /** The step comes next. */
  active?: boolean;
}

/** One step on the way to the account at the broker. */
export const STWSEKYCStepItem = (props: STWSEKYCStepItemProps) => {
  const { index, title, description, children, success, active } = props;
  const { t } = useTranslation();
  const isNext = !!active && !success;
  return (
    <Box
      padding={16}
      borderRadius={16}
      borderWidth={1}
      borderColor={isNext ? themeColors.primary100 : 'transparent'}
      backgroundColor={themeColors.surfacePrimary}
    >
      <Box flexDirection="row" alignItems="center" gap={12}>
        {success ? (
          <CheckCircleIcon size={28} weight="fill" color={themeColors.positive100} />
        ) : (
          <Center width={28} height={28} borderRadius={14} backgroundColor={themeColors.primary100}>
            <STText bold color={themeColors.iconInButton}>
              {index}
            </STText>
          </Center>
        )}
        <STText bold flex={1} size={16} lineHeight={24}>
          {t(title)}
        </STText>
      </Box>
      {!success && (description || children) ? (
        <Box
          gap={12}
          marginTop={12}
          paddingTop={12}
          borderTopWidth={1}
          borderTopColor={themeColors.breakLine}
        >
          {description ? <STText color={themeColors.text80}>{t(description)}</STText> : null}
          {children}
        </Box>
      ) : null}
    </Box>
  );
};
