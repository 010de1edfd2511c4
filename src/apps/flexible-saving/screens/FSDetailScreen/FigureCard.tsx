import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import type { ReactNode } from 'react';
import { useDisclosure } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Caption, Card, Collapsible, HStack, Text, WLink, WPlaceholder } from '@/libs/ui';
import { useSavingContext } from '../../logic/SavingContext';

interface FigureCardProps {
  label: string;
  /** A text, or what draws the figure; nothing until it is known. */
  value?: ReactNode;
  description?: string;
  color?: string;
  /** What a press on the card shows. */
  rows?: ReactNode;
  accessibilityLabel?: string;
  testID: string;
}

const Unknown = () => {
  const { t } = useTranslation();
  const { balance, isLoading, loadingTotalReceivedProfit, load } = useSavingContext();
  if (isLoading || loadingTotalReceivedProfit) return <WPlaceholder width={120} height={24} />;
  // Without the balance all of it is read again from above.
  if (balance !== undefined) return <WLink label={t('common.retry')} onPress={() => void load()} />;
  return (
    <Text bold size={16} lineHeight={24}>
      --
    </Text>
  );
};

/** One figure, large enough to be found at a glance. */
export const FigureCard = (props: FigureCardProps) => {
  const { label, value, description, color, rows, accessibilityLabel, testID } = props;
  const { isVisible: isOpen, onToggle } = useDisclosure();
  return (
    <Card variant="flat" testID={testID} onPress={rows ? onToggle : undefined}>
      <HStack>
        <Box flexDirection="row" alignItems="center" flexShrink={1} marginRight={12}>
          <Text color={themeColors.text80} flexShrink={1}>
            {label}
          </Text>
          {rows ? (
            <Box marginLeft={6} transform={[{ rotate: isOpen ? '180deg' : '0deg' }]}>
              <CaretDownIcon size={14} color={themeColors.text60} />
            </Box>
          ) : null}
        </Box>
        {typeof value === 'string' ? (
          <Text bold size={16} lineHeight={24} flexShrink={0} color={color} testID={`${testID}.value.text`}>
            {value}
          </Text>
        ) : (
          (value ?? <Unknown />)
        )}
      </HStack>
      {description ? <Caption marginTop={4}>{description}</Caption> : null}
      {rows ? (
        <Collapsible open={isOpen} accessibilityLabel={accessibilityLabel} content={() => rows} />
      ) : null}
    </Card>
  );
};
