import { useTranslation } from '@/core/texts';
import { isPhoneNumber, readPhoneNumber } from '@/core/utils';
import { WTextInput } from './WTextInput';

export interface WPhoneInputProps {
  label?: string;
  value: string;
  onChangeText: (text: string) => void;
  /** Shows how a number is written unless given. */
  placeholder?: string;
  autoFocus?: boolean;
  testIDScreen: string;
}

/** Takes a phone number, and says when it can't be one. */
export const WPhoneInput = ({ onChangeText, placeholder = '123 456 789', ...props }: WPhoneInputProps) => {
  const { t } = useTranslation();
  const { value } = props;
  return (
    <WTextInput
      aria-label={props.label ?? t('common.phone')}
      {...props}
      onChangeText={(text) => onChangeText(readPhoneNumber(text) || text)}
      variation="phone"
      keyboardType="number-pad"
      autoComplete="tel"
      textContentType="telephoneNumber"
      placeholder={placeholder}
      accessibilityLabel="phone_input"
      error={value && !isPhoneNumber(value) ? t('common.error_invalid_phone') : ''}
    />
  );
};
