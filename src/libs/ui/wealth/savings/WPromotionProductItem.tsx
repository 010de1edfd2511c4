import { GiftIcon } from 'phosphor-react-native/src/icons/Gift';
import { InfinityIcon } from 'phosphor-react-native/src/icons/Infinity';
import { PiggyBackIcon } from '@/assets/icons/PiggyBackIcon';
import { useInterestRateString, useTermString } from '@/core/hooks';
import type { SavingProductInfo } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber2VietnameseString } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { underWhite } from '../../atoms/legible';
import { ReplacedText } from '../../atoms/ReplacedText';
import { Text } from '../../atoms/Text';
import { Caption } from '../info/Caption';
import { TouchArea, type TouchAreaProps } from '../../atoms/TouchArea';
import { shadowSmall } from '../../constants/layout';

export interface TagProps {
  content: string;
  enabled?: boolean;
  /** While enabled. */
  backgroundColor?: string;
}

export const Tag = ({ content, enabled = false, backgroundColor = themeColors.positive100 }: TagProps) => {
  const colour = enabled ? themeColors.white : themeColors.text40;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      paddingHorizontal={8}
      paddingVertical={2}
      borderRadius={100}
      backgroundColor={enabled ? underWhite(backgroundColor) : themeColors.mono20}
    >
      <GiftIcon size={12} weight="fill" color={colour} />
      <Text bold size={10} lineHeight={16} marginLeft={4} color={colour}>
        {content}
      </Text>
    </Box>
  );
};

export interface WPromotionProductItemProps extends Omit<TouchAreaProps, 'onPress' | 'children'> {
  data: SavingProductInfo;
  onPress?: (data: SavingProductInfo) => void;
  referralApplied?: boolean;
  completedChallenge?: boolean;
  noTags?: boolean;
  noShadow?: boolean;
  /** What a product without a name is called. */
  unnamed?: 'suggest_sa_package.saving' | 'product_review.saving';
}

const Picture = ({ icon, type }: SavingProductInfo) => {
  if (icon) return <Image source={{ uri: icon }} width={32} height={32} resizeMode="contain" useFastImage />;
  if (type === 'fs') return <PiggyBackIcon width={32} height={32} color={themeColors.primary100} />;
  return <InfinityIcon size={24} color={themeColors.primary100} />;
};

type NameProps = Pick<WPromotionProductItemProps, 'data' | 'unnamed'>;

const useName = ({ data, unnamed = 'suggest_sa_package.saving' }: NameProps) => {
  const { name, type, matureInterestRate } = data;
  const { t, tx } = useTranslation();
  const term = useTermString(matureInterestRate?.duration ?? 0);
  if (name) return tx(name);
  return t(unnamed, { term: type === 'fs' ? t('common.no_term') : term });
};

const Name = ({ data, unnamed }: NameProps) => {
  const { t } = useTranslation();
  const name = useName({ data, unnamed });
  const most = formatNumber2VietnameseString(data.maxDepositAmount ?? 0);
  return (
    <>
      <Text bold>{name}</Text>
      <Caption>{`${t('product_review.maximum')}: ${most} ${t('common.vnd_currency')}`}</Caption>
    </>
  );
};

const Rate = ({ data }: { data: SavingProductInfo }) => {
  const rate = data.matureInterestRate?.interestRate ?? 0;
  const { oldInterestRate = 0 } = data;
  const shown = useInterestRateString(rate);
  const beaten = useInterestRateString(oldInterestRate);
  return (
    <>
      <Text bold color={themeColors.positive100}>
        {shown}
      </Text>
      {oldInterestRate > 0 && oldInterestRate < rate ? <ReplacedText>{beaten}</ReplacedText> : null}
    </>
  );
};

type TagsProps = Pick<WPromotionProductItemProps, 'data' | 'referralApplied' | 'completedChallenge'>;

const Tags = ({ data: { tags }, referralApplied, completedChallenge }: TagsProps) => {
  const language = useAppSelector((state) => state.appSetting.lang);
  const showsReferral = Boolean(tags?.referral) && referralApplied;
  if (!showsReferral && !tags?.challenge) return null;
  return (
    <Box flexDirection="row" justifyContent="space-between" marginTop={12}>
      {showsReferral ? <Tag content={tags?.referral?.[language] ?? ''} enabled /> : null}
      {tags?.challenge ? (
        <Tag
          content={tags.challenge[language] ?? ''}
          enabled={completedChallenge}
          backgroundColor={themeColors.majorelleBlue}
        />
      ) : null}
    </Box>
  );
};

/** A promotion with the rate that it beats. */
export const WPromotionProductItem = ({
  data,
  onPress,
  referralApplied = false,
  completedChallenge = false,
  disabled = false,
  noTags = false,
  noShadow = false,
  unnamed,
  ...row
}: WPromotionProductItemProps) => {
  const opacity = disabled ? 0.5 : 1;
  return (
    <TouchArea
      disabled={disabled || !onPress}
      padding={16}
      borderRadius={12}
      backgroundColor={themeColors.cardBackground}
      {...(!noShadow && shadowSmall)}
      {...row}
      onPress={() => onPress?.(data)}
    >
      <Box flexDirection="row" alignItems="center">
        <Box width={40} alignItems="center" opacity={opacity}>
          <Picture {...data} />
        </Box>
        <Box flex={1} marginHorizontal={12} opacity={opacity}>
          <Name data={data} unnamed={unnamed} />
        </Box>
        <Box alignItems="flex-end" opacity={opacity}>
          <Rate data={data} />
        </Box>
      </Box>
      {noTags ? null : (
        <Tags data={data} referralApplied={referralApplied} completedChallenge={completedChallenge} />
      )}
    </TouchArea>
  );
};
