import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Image } from '../atoms/Image';
import { TouchArea, type TouchAreaProps } from '../atoms/TouchArea';
import { SCREEN_PADDING_HORIZONTAL } from '../constants/layout';

export interface STBannerProps extends Omit<TouchAreaProps, 'children' | 'onPress'> {
  /** The picture's address. */
  banner?: string;
  /** Where a press leads. */
  blogUrl?: string;
  show?: boolean;
}

/** A picture that opens an article. */
export const STBanner = ({ banner = '', blogUrl = '', show = true, ...area }: STBannerProps) => {
  const { t } = useTranslation();
  if (!show) return null;
  return (
    <TouchArea
      spokenLabel={t('common.detail')}
      accessibilityRole={blogUrl ? 'button' : 'none'}
      disabled={!blogUrl}
      alignSelf="stretch"
      aspectRatio={3}
      marginHorizontal={SCREEN_PADDING_HORIZONTAL}
      marginVertical={8}
      borderRadius={16}
      overflow="hidden"
      backgroundColor={themeColors.sectionHeaderBackground}
      {...area}
      onPress={() => navigate('WebViewScreen', { url: blogUrl })}
    >
      {banner ? <Image useFastImage source={{ uri: banner }} width="100%" height="100%" /> : null}
    </TouchArea>
  );
};
