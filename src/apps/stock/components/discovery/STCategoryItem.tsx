import { SvgUri } from 'react-native-svg';
import { themeColors } from '@/core/theme';
import { fromCDN, inOurForm } from '@/core/utils';
import { STText, TouchArea } from '@/libs/ui';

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
    {icon ? <SvgUri uri={inOurForm(fromCDN(icon))} width={20} height={20} onError={() => undefined} /> : null}
    <STText numberOfLines={1}>{label}</STText>
  </TouchArea>
);
