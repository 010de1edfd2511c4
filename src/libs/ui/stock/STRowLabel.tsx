import { InfoIcon } from 'phosphor-react-native/src/icons/Info';
import { memo, type ReactNode } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { TouchArea } from '../atoms/TouchArea';
import { HStack } from '../molecules/HStack';
import { STText } from './STText';
import { reachAround } from '../constants/layout';

export interface STRowLabelProps {
  label: string;
  value?: ReactNode;
  /** Shows the sign that opens the label's explanation. */
  isTooltip?: boolean;
  openTooltip?: () => void;
  /** The sign's name in the events of its taps. */
  tooltipId?: string;
  paddingVertical?: number;
  marginBottom?: number;
}

/** It stays whole as long as the name has room for its words. */
const VALUE = { maxWidth: '70%' } as const;

/** A name at the left, and what it is at the right. */
export const STRowLabel = memo(
  ({
    label,
    value,
    isTooltip,
    openTooltip,
    tooltipId = 'open-tooltip',
    paddingVertical = 12,
    marginBottom = 0,
  }: STRowLabelProps) => {
    const { t } = useTranslation();
    return (
      <HStack paddingVertical={paddingVertical} marginBottom={marginBottom} gap={12}>
        <Box flexDirection="row" alignItems="center" flexShrink={1} gap={4}>
          <STText flexShrink={1}>{label}</STText>
          {isTooltip ? (
            <TouchArea
              hitSlop={reachAround(16)}
              accessibilityLabel={tooltipId}
              spokenLabel={t('stock.explain', { what: label })}
              onPress={openTooltip}
            >
              <InfoIcon size={16} color={themeColors.primary100} />
            </TouchArea>
          ) : null}
        </Box>
        {typeof value === 'string' ? (
          <STText bold textAlign="right" flexShrink={0} style={VALUE}>
            {value}
          </STText>
        ) : (
          value
        )}
      </HStack>
    );
  },
);
