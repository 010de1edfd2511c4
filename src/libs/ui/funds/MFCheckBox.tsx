import { CheckIcon } from 'phosphor-react-native/src/icons/Check';
import { themeColors } from '@/core/theme';
import { Center } from '../molecules/Center';

/** Shows whether something is ticked; the row around it takes the press. */
export const MFCheckBox = ({ checked }: { checked: boolean }) => (
  <Center
    width={16}
    height={16}
    borderRadius={4}
    borderWidth={1}
    borderColor={checked ? themeColors.primary100 : themeColors.text40}
    backgroundColor={checked ? themeColors.primary100 : themeColors.inputBackground}
  >
    {checked ? <CheckIcon size={12} weight="bold" color={themeColors.iconInButton} /> : null}
  </Center>
);
