import { useEffect, useState } from 'react';
import { themeColors } from '@/core/theme';
import { AnimatedNumber } from '../../atoms/AnimatedNumber';
import { AnimatedTextCursor } from '../../atoms/AnimatedTextCursor';
import { SupportedFontFamily } from '../../atoms/fontFamily';
import { Text } from '../../atoms/Text';
import { GradientText } from '../../molecules/GradientText';
import { HStack } from '../../molecules/HStack';
import { Sample } from '../Sample';

const ACCENTS = 'Ẩn số dư: Quỹ mở, tích luỹ, Ế Ỗ Ự ỵ ặ ộ';

export const TextSection = () => {
  const [isRolling, setIsRolling] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsRolling(true), 500);
    return () => clearTimeout(timer);
  }, []);
  return (
    <>
      {Object.values(SupportedFontFamily).map((family) => (
        <Sample key={family} name={family}>
          {(['extraBold', 'bold', 'semiBold', 'medium', 'regular'] as const).map((weight) => (
            <Text key={weight} useFontFamily={family} {...{ [weight]: true }}>
              {ACCENTS}
            </Text>
          ))}
          <Text useFontFamily={family} fontStyle="italic">
            {ACCENTS}
          </Text>
        </Sample>
      ))}
      {[
        [12, 16],
        [14, 22],
        [16, 24],
        [24, 32],
        [32, 40],
      ].map(([size, lineHeight]) => (
        <Sample key={size} name={`${size} / ${lineHeight}`}>
          <Text bold size={size} lineHeight={lineHeight} numberOfLines={1}>
            {ACCENTS}
          </Text>
        </Sample>
      ))}
      <Sample name="GradientText">
        <GradientText bold size={24} lineHeight={32}>
          Ưu đãi khách hàng đặc biệt
        </GradientText>
      </Sample>
      <Sample name="AnimatedNumber, AnimatedTextCursor">
        <HStack>
          <AnimatedNumber
            from={1_250_000}
            to={12_480_500}
            triggerAnimation={isRolling}
            lineHeight={32}
            size={24}
            bold
            color={themeColors.primary100}
            formatNumerOptions={{ showCurrency: true }}
          />
          <AnimatedTextCursor width={2} height={40} />
        </HStack>
      </Sample>
    </>
  );
};
