import { MagnifyingGlassIcon } from 'phosphor-react-native/src/icons/MagnifyingGlass';
import { XCircleIcon } from 'phosphor-react-native/src/icons/XCircle';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { CircleButton } from '../atoms/CircleButton';
import { TouchArea } from '../atoms/TouchArea';

interface SearchButtonProps {
  onPress: () => void;
  disabled?: boolean;
  backgroundColor?: string;
}

export const SearchButton = (props: SearchButtonProps) => {
  const { t } = useTranslation();
  return (
    <CircleButton accessibilityLabel="search-stock" spokenLabel={t('stock.st_search')} {...props}>
      <MagnifyingGlassIcon size={20} color={themeColors.text100} />
    </CircleButton>
  );
};

export const CloseSearchButton = ({ onPress }: { onPress?: () => void }) => {
  const { t } = useTranslation();
  return (
    <TouchArea accessibilityLabel="close-search-button" spokenLabel={t('common.close')} onPress={onPress}>
      <XCircleIcon size={20} weight="fill" color={themeColors.text40} />
    </TouchArea>
  );
};
