import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { themeColors } from '@/core/theme';
import { dayjs, serverNow, useCountdown } from '@/core/utils';
import { Text } from '../../atoms/Text';
import { Center } from '../../molecules/Center';
import { countdownAt, endOf, hoursAndMinutes, type CountdownDates } from './countdown';

export interface WCountdownClockProps extends CountdownDates {
  noDanger?: boolean;
  format?: (secondsLeft: number) => string;
  invalidFormat?: (secondsLeft: number) => string;
  size?: number;
  strokeWidth?: number;
  stroke?: string;
  dangerStroke?: string;
  fill?: string;
  dangerFill?: string;
  style?: StyleProp<ViewStyle>;
  fontSize?: number;
  lineHeight?: number;
}

/** The time left to a deadline, in a ring that empties. */
export const WCountdownClock = ({
  noDanger = false,
  format = hoursAndMinutes,
  invalidFormat = () => '--:--',
  size = 56,
  strokeWidth = 4,
  stroke = themeColors.primary100,
  dangerStroke = themeColors.destructiveText,
  fill = themeColors.primary5,
  dangerFill = themeColors.destructive10,
  style,
  fontSize = 14,
  lineHeight = 22,
  ...dates
}: WCountdownClockProps) => {
  const secondsLeft = useCountdown(endOf(dates));
  const { isRunning, partLeft, isEndNear } = countdownAt(dayjs.utc(serverNow()), secondsLeft, dates);
  const looksUrgent = isEndNear && !noDanger;
  const colour = looksUrgent ? dangerStroke : stroke;
  const radius = size / 2;
  const circumference = 2 * Math.PI * radius;
  const side = size + strokeWidth;
  return (
    <Center width={side} height={side} style={style}>
      <Svg width={side} height={side} style={{ position: 'absolute' }}>
        <Circle
          cx={side / 2}
          cy={side / 2}
          r={radius}
          fill={looksUrgent ? dangerFill : fill}
          stroke={colour}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeDasharray={circumference}
          strokeDashoffset={circumference * (1 - partLeft)}
          transform={`rotate(-90 ${side / 2} ${side / 2})`}
        />
      </Svg>
      <Text bold size={fontSize} lineHeight={lineHeight} color={colour}>
        {isRunning ? format(secondsLeft) : invalidFormat(secondsLeft)}
      </Text>
    </Center>
  );
};
