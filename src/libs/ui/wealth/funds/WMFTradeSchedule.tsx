import Svg, { Line } from 'react-native-svg';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text } from '../../atoms/Text';

/** In time order; the texts are keys or translated already. */
export interface TradeSchedule {
  data?: readonly { title?: string | null; text?: string | null }[] | null;
}

export interface WMFTradeScheduleProps extends BoxProps {
  trade_schedule?: TradeSchedule | null;
  testIDScreen?: string;
}

const BULLET = 12;

const DashedLine = () => (
  <Box position="absolute" left={BULLET / 2 - 1} top={0} bottom={0} width={2}>
    <Svg width={2} height="100%">
      <Line x1={1} y1={0} x2={1} y2="100%" stroke={themeColors.primary30} strokeDasharray="4 4" />
    </Svg>
  </Box>
);

/** Hides the line before the first bullet, or after the last. */
const Cover = ({ half }: { half: 'top' | 'bottom' }) => (
  <Box
    position="absolute"
    left={0}
    width={BULLET}
    height="50%"
    backgroundColor={themeColors.popupBackground}
    {...{ [half]: 0 }}
  />
);

/** The steps of an order on a line through time. */
export const WMFTradeSchedule = ({ trade_schedule, testIDScreen = '', ...box }: WMFTradeScheduleProps) => {
  const { tx } = useTranslation();
  const steps = trade_schedule?.data ?? [];
  return (
    <Box testID={`${testIDScreen}.mf_trade_schedule_container.box`} {...box}>
      {steps.length ? <DashedLine /> : null}
      {steps.map(({ title, text }, place) => {
        const id = `${testIDScreen}.schedule_item${place}`;
        return (
          <Box key={place} testID={`${id}.box`} flexDirection="row" alignItems="center" paddingVertical={8}>
            {place === 0 ? <Cover half="top" /> : null}
            {place > 0 && place === steps.length - 1 ? <Cover half="bottom" /> : null}
            <Box
              testID={`${id}_bullet.box`}
              width={BULLET}
              height={BULLET}
              borderRadius={BULLET / 2}
              backgroundColor={themeColors.primary100}
            />
            <Box
              testID={`${id}_details.box`}
              flex={1}
              marginLeft={16}
              padding={12}
              borderRadius={12}
              backgroundColor={themeColors.primary5}
            >
              <Text color={themeColors.text70} testID={`${id}_title.text`}>
                {tx(title ?? '')}
              </Text>
              <Text bold testID={`${id}_description.text`}>
                {tx(text ?? '')}
              </Text>
            </Box>
          </Box>
        );
      })}
    </Box>
  );
};
