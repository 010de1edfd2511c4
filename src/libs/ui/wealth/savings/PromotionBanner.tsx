import { ArrowRightIcon } from 'phosphor-react-native/src/icons/ArrowRight';
import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { navigate } from '@/core/navigation';
import { useHoldsSavings, type SavingProductInfo } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { CircleButton } from '../../atoms/CircleButton';
import { Image } from '../../atoms/Image';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { WPlaceholder } from '../info/WPlaceholder';
import { WPromotionProductItem } from './WPromotionProductItem';

declare module '@/core/navigation' {
  interface RouteParams {
    /** `from` names the screen whose banner was pressed. */
    SavingsChallengeScreen: { from?: string } | undefined;
  }
}

interface Onboarding {
  promotion?: { banner?: { enabled?: boolean; image_url?: string } };
}

export interface PromotionBannerProps {
  /** The first one shows what the answer earns. */
  products?: SavingProductInfo[];
  /** The products are still to come. */
  isLoading?: boolean;
  hasReferral?: boolean;
  from?: string;
}

const NONE: SavingProductInfo[] = [];
/** With the description in three lines. */
const USUAL_HEIGHT = 114;
const PRODUCT_HEIGHT = 84;
const LABEL = 'promotion-challenge-card';

/** Invites whoever holds no savings yet to the question challenge, until it has been answered once. */
export const PromotionBanner = ({
  products: [product] = NONE,
  isLoading = false,
  hasReferral = false,
  from = 'HomeScreen',
}: PromotionBannerProps) => {
  const { t } = useTranslation();
  const { data, isAwaited } = useQueryDocument<Onboarding>(DocumentPath.config_onboarding);
  const holdsSavings = useHoldsSavings();
  const isUnanswered = useAppSelector(({ user }) => user?.completed_challenge === null);
  const banner = data.promotion?.banner;
  if (holdsSavings || !isUnanswered) return null;
  if (isAwaited || (isLoading && !hasReferral && banner?.enabled))
    return (
      <Box marginBottom={16}>
        <WPlaceholder height={USUAL_HEIGHT + (hasReferral ? 0 : PRODUCT_HEIGHT)} radius={12} />
      </Box>
    );
  if (banner?.enabled !== true) return null;

  const open = () => navigate('SavingsChallengeScreen', { from });
  return (
    <TouchArea
      accessibilityLabel={LABEL}
      accessibilityRole="none"
      padding={12}
      marginBottom={16}
      borderRadius={12}
      backgroundColor={themeColors.primary10}
      onPress={open}
    >
      <Box flexDirection="row" alignItems="center">
        <Image source={{ uri: banner.image_url ?? '' }} width={84} height={84} resizeMode="contain" />
        <Box flex={1} marginHorizontal={12}>
          <Text bold size={16} lineHeight={24}>
            {t('onboarding.banner.title')}
          </Text>
          <Text color={themeColors.text70}>{t('onboarding.banner.description')}</Text>
        </Box>
        <CircleButton
          backgroundColor={themeColors.primary100}
          accessibilityLabel={LABEL}
          spokenLabel={t('onboarding.banner.title')}
          onPress={open}
        >
          <ArrowRightIcon size={20} color={themeColors.iconInButton} />
        </CircleButton>
      </Box>
      {product && !hasReferral ? (
        <WPromotionProductItem data={product} disabled noTags noShadow marginTop={12} />
      ) : null}
    </TouchArea>
  );
};
