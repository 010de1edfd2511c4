import { QuestionIcon } from 'phosphor-react-native/src/icons/Question';
import { useEffect } from 'react';
import { themeColors } from '@/core/theme';
import { findPlace } from '@/platform/dialogs';
import { Text } from '../../atoms/Text';
import { useAnnounced } from '../../atoms/useAnnounced';
import { Center } from '../../molecules/Center';
import { WSubmitButton } from '../controls/WSubmitButton';

export interface WUnclearResultProps {
  title: string;
  description: string;
  /** Of the way to where the customer finds out. */
  label: string;
  accessibilityLabel: string;
  onPress: () => void;
  testIDScreen?: string;
}

/** Stands in the place of a form when nobody knows whether what it sent has arrived: nothing can be sent again. */
export const WUnclearResult = ({ title, description, ...button }: WUnclearResultProps) => {
  useAnnounced(`${title}. ${description}`);
  useEffect(findPlace, []);
  return (
    <>
      <Center flex={1} padding={32}>
        <QuestionIcon size={48} color={themeColors.warning100} />
        <Text bold size={18} lineHeight={26} marginTop={16} textAlign="center">
          {title}
        </Text>
        <Text marginTop={8} textAlign="center" color={themeColors.text70}>
          {description}
        </Text>
      </Center>
      <WSubmitButton {...button} />
    </>
  );
};
