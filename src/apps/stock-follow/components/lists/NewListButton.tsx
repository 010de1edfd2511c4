import { PlusIcon } from 'phosphor-react-native/src/icons/Plus';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { CircleButton } from '@/libs/ui';

export const NewListButton = (props: { disabled?: boolean; onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <CircleButton
      size={40}
      accessibilityLabel="create-watch-list"
      spokenLabel={t('stock.watch_list.create_watch_list')}
      {...props}
    >
      <PlusIcon size={20} color={themeColors.text100} />
    </CircleButton>
  );
};
