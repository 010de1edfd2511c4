import { CheckIcon } from 'phosphor-react-native/src/icons/Check';
import { themeColors } from '@/core/theme';
import { Box, Text, type TextProps } from '@/libs/ui';

/** "normal" is the current step, "checked" one that is passed, "disabled" one that is yet to come. */
export type StepVariant = 'normal' | 'checked' | 'disabled';

export interface StepProps {
  /** How many marks share the row. */
  totalStep: number;
  label?: string;
  variant?: StepVariant;
  lineLeft?: boolean;
  lineRight?: boolean;
  lineLeftColor?: string;
  lineRightColor?: string;
  labelProps?: Partial<TextProps>;
  /** Shown in the mark; 0 for none. */
  numeric?: number;
}

const SIZE = 24;
const DISC = 18;

const lookOf = (variant: StepVariant) =>
  ({
    normal: {
      ring: themeColors.primary100,
      disc: themeColors.background600,
      content: themeColors.primary100,
    },
    checked: {
      ring: themeColors.primary100,
      disc: themeColors.primary100,
      content: themeColors.iconInButton,
    },
    disabled: { ring: themeColors.text20, disc: themeColors.background600, content: themeColors.text20 },
  })[variant];

const Content = ({ variant, numeric, color }: { variant: StepVariant; numeric: number; color: string }) => {
  if (numeric > 0) {
    return (
      <Text bold size={12} lineHeight={16} color={color}>
        {numeric}
      </Text>
    );
  }
  if (variant === 'checked') return <CheckIcon size={12} weight="bold" color={color} />;
  return <Box width={8} height={8} borderRadius={4} backgroundColor={color} />;
};

const Line = ({ isDrawn, color }: { isDrawn?: boolean; color: string }) => (
  <Box flex={1} height={2} backgroundColor={isDrawn ? color : 'transparent'} />
);

/** One mark of a row of steps, with the halves of the lines to its neighbours. */
export const Step = ({
  totalStep,
  label,
  variant = 'normal',
  lineLeft,
  lineRight,
  lineLeftColor = themeColors.white,
  lineRightColor = themeColors.white,
  labelProps,
  numeric = 0,
}: StepProps) => {
  const look = lookOf(variant);
  return (
    <Box width={`${100 / (totalStep || 1)}%`} alignItems="center">
      <Box alignSelf="stretch" flexDirection="row" alignItems="center">
        <Line isDrawn={lineLeft} color={lineLeftColor} />
        <Box
          width={SIZE}
          height={SIZE}
          borderRadius={SIZE / 2}
          borderWidth={variant === 'checked' ? 1 : 2}
          borderColor={look.ring}
          backgroundColor={themeColors.background600}
          alignItems="center"
          justifyContent="center"
        >
          <Box
            width={DISC}
            height={DISC}
            borderRadius={DISC / 2}
            backgroundColor={look.disc}
            alignItems="center"
            justifyContent="center"
          >
            <Content variant={variant} numeric={numeric} color={look.content} />
          </Box>
        </Box>
        <Line isDrawn={lineRight} color={lineRightColor} />
      </Box>
      {label ? (
        <Text
          semiBold
          size={12}
          lineHeight={16}
          marginTop={6}
          textAlign="center"
          color={themeColors.white}
          {...labelProps}
        >
          {label}
        </Text>
      ) : null}
    </Box>
  );
};
