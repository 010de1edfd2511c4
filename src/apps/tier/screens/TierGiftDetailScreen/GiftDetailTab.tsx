import type { ReactNode } from 'react';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, HStack, Text } from '@/libs/ui';
import type { GiftDetail } from '../../api/gifts';
import { Points } from '../../components/Points';
import { getAvailableRanks } from '../../logic/ranks';
import { Conditions } from './Conditions';

const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <Box flex={1} padding={12} borderRadius={12} backgroundColor={themeColors.surfacePrimary}>
    <Text size={12} lineHeight={18} marginBottom={2} color={themeColors.text70}>
      {label}
    </Text>
    {children}
  </Box>
);

/** What a gift costs, for whom it is, and its conditions. */
export const GiftDetailTab = ({ gift }: { gift: GiftDetail }) => {
  const { t } = useTranslation();
  const tiers = useAppSelector(({ userTier }) => userTier.tiers);
  const tier = tiers.find(({ id }) => id === gift.appliedFromTierId);
  const isRankKnown = !!tier || !gift.appliedFromTierId;
  const [rank] = getAvailableRanks(tier?.name);
  return (
    <Box gap={12}>
      <Text bold size={18} lineHeight={26}>
        {gift.title}
      </Text>
      <HStack gap={12}>
        <Fact label={t('tier_gift_detail.pricing')}>
          <Points points={gift.point} />
        </Fact>
        <Fact label={t('tier_gift_detail.expired_duration')}>
          <Text bold>{gift.expireDuration}</Text>
        </Fact>
      </HStack>
      <HStack>
        <Fact label={t('tier_gift_detail.apply_for_tier')}>
          <Text bold>
            {isRankKnown
              ? t('tier_gift_detail.from_tier', { tier: t(rank?.label ?? 'tier.shorthand_regular') })
              : '--'}
          </Text>
        </Fact>
      </HStack>
      <Text bold size={16} lineHeight={24} marginTop={8}>
        {t('tier_gift_detail.policy')}
      </Text>
      <Conditions note={gift.note} />
    </Box>
  );
};
