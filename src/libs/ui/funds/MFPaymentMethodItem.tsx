import { themeColors } from '@/core/theme';
import { Text } from '../atoms/Text';
import { TouchArea, type TouchAreaProps } from '../atoms/TouchArea';

export interface MFPaymentMethodItemProps extends Omit<TouchAreaProps, 'children'> {
  title: string;
  subtitle: string;
}

/** One way to pay. */
export const MFPaymentMethodItem = ({ title, subtitle, disabled, ...card }: MFPaymentMethodItemProps) => (
  <TouchArea
    label={title}
    disabled={disabled}
    opacity={disabled ? 0.5 : 1}
    padding={16}
    borderRadius={12}
    backgroundColor={themeColors.primary5}
    {...card}
  >
    <Text bold>{title}</Text>
    <Text size={12} lineHeight={18} color={themeColors.text70}>
      {subtitle}
    </Text>
  </TouchArea>
);
