import { useTranslation } from '@/core/texts';
import { isPhoneNumber, readPhoneNumber } from '@/core/utils';
import { WTextInput } from './WTextInput';

export interface WPhoneInputProps {
  label?: string;
  value: string;
  onChangeText: (text: string) => void;
  autoFocus?: boolean;
  testIDScreen: string;
}

/** Takes a phone number, and says when it can't be one. */
export const WPhoneInput = ({ onChangeText, ...props }: WPhoneInputProps) => {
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
      placeholder="123 456 789"
      accessibilityLabel="phone_input"
      error={value && !isPhoneNumber(value) ? t('common.error_invalid_phone') : ''}
    />
  );
};
