import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { XCircleIcon } from 'phosphor-react-native/src/icons/XCircle';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Text } from '@/libs/ui';

const ROWS = [1, 2, 3] as const;

/** What is insured and what is not, side by side. */
export const ISConsAndProsTable = ({ type }: { type: 'auto' | 'motor' }) => {
  const { t } = useTranslation();
  const text = (side: 'cons' | 'pros', row: (typeof ROWS)[number]) =>
    type === 'auto'
      ? t(`insurance.information_input.insurance_${side}_auto_des_${row}`)
      : t(`insurance.information_input.insurance_${side}_des_${row}`);
  return (
    <Box
      flexDirection="row"
      gap={12}
      padding={16}
      borderRadius={16}
      backgroundColor={themeColors.cardBackground}
      shadowColor={themeColors.black12}
      shadowOpacity={1}
      shadowRadius={12}
      elevation={4}
    >
      {(['cons', 'pros'] as const).map((side) => (
        <Box key={side} flex={1} gap={6}>
          <Box alignItems="center" gap={4}>
            {side === 'cons' ? (
              <CheckCircleIcon size={24} weight="fill" color={themeColors.positive100} />
            ) : (
              <XCircleIcon size={24} weight="fill" color={themeColors.destructive} />
            )}
            <Text bold>{t(`insurance.information_input.insurance_${side}_label`)}</Text>
          </Box>
          {ROWS.map((row) => (
            <Box key={row} flexDirection="row" gap={6}>
              <Text size={8} lineHeight={18} color={themeColors.text40}>
                ●
              </Text>
              <Text flex={1} size={12} lineHeight={18} color={themeColors.text70}>
                {text(side, row)}
              </Text>
            </Box>
          ))}
        </Box>
      ))}
    </Box>
  );
};
