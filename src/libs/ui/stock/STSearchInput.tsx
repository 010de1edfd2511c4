import { MagnifyingGlassIcon } from 'phosphor-react-native/src/icons/MagnifyingGlass';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { CloseSearchButton } from './SearchControls';
import { SearchField } from './SearchField';

export interface STSearchInputProps {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  autoFocus?: boolean;
  /** Shows the cross. The screen empties the text when it is pressed. */
  isSearching?: boolean;
  onCloseSearch?: () => void;
}

export const STSearchInput = ({ placeholder, isSearching, onCloseSearch, ...field }: STSearchInputProps) => {
  const { t } = useTranslation();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      height={48}
      paddingHorizontal={16}
      borderRadius={100}
      borderWidth={1}
      borderColor={themeColors.inputBorder}
      backgroundColor={themeColors.inputBackground}
    >
      <MagnifyingGlassIcon size={20} color={themeColors.text100} />
      <SearchField {...field} placeholder={placeholder ?? t('stock.st_search_placeholder_full')} />
      {isSearching ? <CloseSearchButton onPress={onCloseSearch} /> : null}
    </Box>
  );
};
