import { UserIcon } from 'phosphor-react-native/src/icons/User';
import { memo } from 'react';
import { themeColors } from '@/core/theme';
import { Image, type ImageProps } from '@/libs/ui';

export interface STAvatarProps extends Omit<ImageProps, 'source'> {
  source?: { uri?: string | null };
  size?: number;
  round?: boolean;
}

/** A customer's picture. Those that the server draws for customers without one aren't shown. */
export const STAvatar = memo(({ source, size = 24, round = true, ...image }: STAvatarProps) =>
  source?.uri && !source.uri.includes('.svg') ? (
    <Image
      {...image}
      source={{ uri: source.uri }}
      width={size}
      height={size}
      borderRadius={round ? size / 2 : 0}
      resizeMode="cover"
    />
  ) : (
    <UserIcon size={24} weight="fill" color={themeColors.primary40} />
  ),
);
