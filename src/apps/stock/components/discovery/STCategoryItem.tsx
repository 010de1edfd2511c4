import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { RemoteDrawing, STText, TouchArea } from '@/libs/ui';

export interface STCategoryItemProps {
  /** The picture's path on the static-file server. */
  icon?: string | null;
  label: string;
  onPress: () => void;
}

/** A list of stocks as a chip. */
export const STCategoryItem = ({ icon, label, onPress }: STCategoryItemProps) => (
  <TouchArea
    accessibilityLabel={`stock-category-${label}`}
    flexDirection="row"
    alignItems="center"
    gap={8}
    paddingHorizontal={12}
    paddingVertical={8}
    marginRight={8}
    marginBottom={12}
    borderRadius={100}
    backgroundColor={themeColors.surfacePrimary}
    onPress={onPress}
  >
    {icon ? <RemoteDrawing url={fromCDN(icon)} size={20} /> : null}
    <STText numberOfLines={1}>{label}</STText>
  </TouchArea>
);
