import { CheckIcon } from 'phosphor-react-native/src/icons/Check';
import { XIcon } from 'phosphor-react-native/src/icons/X';
import Svg, { Line } from 'react-native-svg';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, formatDayInVietnam } from '@/core/utils';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { Center } from '../molecules/Center';
import { CollapsibleSection } from './CollapsibleSection';

export interface OrderStep {
  label: string;
  date?: string | null;
  /** A trading day in Vietnam, and no moment. */
  isDay?: boolean;
  isFailed?: boolean;
}

export interface MFOrderStatusSectionProps {
  /** In time order. */
  steps: readonly OrderStep[];
  /** The place of the last step that is reached; -1 for none. */
  activeStep: number;
  testIDScreen?: string;
}

const SHORT = { format: 'DD/MM' };
const MARKER = 16;

const Marker = ({ isReached, isFailed }: { isReached: boolean; isFailed?: boolean }) => {
  const { primary100, primary10, mono40, background700, white, iconInButton } = themeColors;
  const fill = isFailed ? mono40 : isReached ? primary100 : background700;
  const Icon = isFailed ? XIcon : CheckIcon;
  return (
    <Center
      width={MARKER}
      height={MARKER}
      borderRadius={MARKER / 2}
      borderWidth={isFailed ? 0 : 1}
      borderColor={isReached ? primary100 : primary10}
      backgroundColor={fill}
    >
      {isReached ? <Icon size={10} weight="bold" color={isFailed ? white : iconInButton} /> : null}
    </Center>
  );
};

/** From a marker's middle to the next one's: half a row down, the gap, half a row. */
const DashedLine = ({ isFirst, isLast }: { isFirst: boolean; isLast: boolean }) => (
  <Box
    position="absolute"
    left={MARKER / 2}
    top={isFirst ? '50%' : 0}
    bottom={isLast ? '50%' : -GAP}
    width={1}
  >
    <Svg width={1} height="100%">
      <Line x1={0.5} y1={0} x2={0.5} y2="100%" stroke={themeColors.primary30} strokeDasharray="5 5" />
    </Svg>
  </Box>
);
const GAP = 12;

/** How far an order has come, on a line through time. */
export const MFOrderStatusSection = ({ steps, activeStep, testIDScreen = '' }: MFOrderStatusSectionProps) => {
  const { t } = useTranslation();
  return (
    <CollapsibleSection
      title={t('mf_buy_order_detail.status_section_title')}
      accessibilityLabel="order_status"
      defaultOpen
    >
      <Box gap={GAP}>
        {steps.map(({ label, date, isDay, isFailed }, place) => (
          <Box key={label} flexDirection="row" alignItems="center" gap={12}>
            {steps.length > 1 ? (
              <DashedLine isFirst={place === 0} isLast={place === steps.length - 1} />
            ) : null}
            <Marker isReached={place <= activeStep} isFailed={isFailed} />
            <Box
              testID={`${testIDScreen}.order_status_${place}.box`}
              flex={1}
              flexDirection="row"
              alignItems="center"
              gap={8}
              padding={12}
              borderRadius={12}
              backgroundColor={themeColors.primary5}
            >
              <Text flex={1} color={themeColors.text80}>
                {label}
              </Text>
              <Box alignItems="flex-end">
                <Text bold>{(isDay ? formatDayInVietnam : formatDate)(date, SHORT) || '--'}</Text>
                {isFailed ? (
                  <Text size={12} lineHeight={18} color={themeColors.destructiveText}>
                    {t('mf_buy_order_detail.expired_label')}
                  </Text>
                ) : null}
              </Box>
            </Box>
          </Box>
        ))}
      </Box>
    </CollapsibleSection>
  );
};
