import { useNavigation } from '@react-navigation/native';
import { Platform } from 'react-native';
import { STBackIcon } from '@/assets/icons/STBackIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import type { BoxProps } from '../../atoms/Box';
import { BackButton } from '../../atoms/BackButton';
import { CircleButton } from '../../atoms/CircleButton';
import { HStack } from '../../molecules/HStack';
import { STText } from '../STText';

export interface STHeaderProps extends BoxProps {
  title?: string;
  titleSize?: number;
  /** Needs its own `onBackPress`. */
  roundBackIcon?: boolean;
  /** The way back's name in the events of its taps. */
  backId?: string;
  /** In place of going back one screen. */
  onBackPress?: () => void;
}

const TOP = Platform.OS === 'android' ? 24 : 12;

/** The top row of a stock screen: the way back, the title, and at the right end what else the screen offers. */
export const STHeader = ({
  title,
  titleSize = 24,
  roundBackIcon,
  backId = `go-back-from-${title ?? ''}`,
  onBackPress,
  children,
  ...row
}: STHeaderProps) => {
  const navigation = useNavigation();
  const { t } = useTranslation();
  const goBack = onBackPress ?? (() => navigation.goBack());
  return (
    <HStack justifyContent="flex-start" alignItems="center" gap={6} paddingTop={TOP} {...row}>
      {roundBackIcon ? (
        <CircleButton accessibilityLabel={backId} spokenLabel={t('common.back')} onPress={goBack}>
          <STBackIcon width={18} height={18} color={themeColors.text100} />
        </CircleButton>
      ) : (
        <BackButton accessibilityLabel={backId} color={themeColors.primary100} onPress={goBack} />
      )}
      <STText
        bold
        flex={1}
        size={titleSize}
        lineHeight={32}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
      >
        {title}
      </STText>
      {children}
    </HStack>
  );
};
