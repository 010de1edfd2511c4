import { useTranslation } from '@/core/texts';
import { isPhoneNumber } from '@/core/utils';
import { WTextInput } from '@/libs/ui';

export interface PhoneFieldProps {
  label?: string;
  value: string;
  onChangeText: (text: string) => void;
  autoFocus?: boolean;
  testIDScreen: string;
}

export const PhoneField = (props: PhoneFieldProps) => {
  const { t } = useTranslation();
  const { value } = props;
  return (
    <WTextInput
      {...props}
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
