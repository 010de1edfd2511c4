import { InfoIcon } from 'phosphor-react-native/src/icons/Info';
import { LockSimpleIcon } from 'phosphor-react-native/src/icons/LockSimple';
import { useState } from 'react';
import { useDisclosure } from '@/core/hooks';
import { useWQuery } from '@/core/graphql';
import { useAppSelector } from '@/core/state';
import type { CustomerTier } from '@/core/state/slices/userTier';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { GET_VO_TIERS } from '@/core/tier';
import { readStateOf } from '@/core/utils';
import { Box, Center, HStack, shadowSmall, Text, TouchArea, Dialog, WListState } from '@/libs/ui';
import { getTierBenefits, type Benefit } from '../../logic/benefits';
import { getTierAumString, TabRanks, type TabRank } from '../../logic/ranks';

const ID = 'tier_home_screen';

interface TabBarProps {
  rank: TabRank;
  isSelected: boolean;
  onPress: () => void;
}

const TabBar = ({ rank: { id, label, Icon }, isSelected, onPress }: TabBarProps) => {
  const { t } = useTranslation();
  return (
    <TouchArea
      isChosen={isSelected}
      flex={1}
      accessibilityLabel="rank-tab"
      extraLogParams={{ tab: id }}
      alignItems="center"
      gap={4}
      paddingVertical={10}
      borderRadius={12}
      backgroundColor={isSelected ? themeColors.background700 : undefined}
      style={isSelected ? shadowSmall : undefined}
      testID="rank-tab"
      onPress={onPress}
    >
      <Icon width={28} height={28} />
      <Text
        semiBold
        size={12}
        lineHeight={18}
        numberOfLines={1}
        color={isSelected ? themeColors.text100 : themeColors.text70}
      >
        {t(label)}
      </Text>
    </TouchArea>
  );
};

interface BenefitItemProps {
  benefit: Benefit;
  isUnlocked: boolean;
  /** Whose benefit it is. */
  rank: string;
}

const BenefitItem = ({ benefit: { name, Icon }, isUnlocked, rank }: BenefitItemProps) => {
  const { t } = useTranslation();
  return (
    <HStack justifyContent="flex-start" gap={12} alignItems="center" minHeight={40}>
      <Center width={36} height={36} borderRadius={10} backgroundColor={themeColors.primary10}>
        {isUnlocked ? (
          <Icon size={20} color={themeColors.primary100} />
        ) : (
          <LockSimpleIcon size={18} color={themeColors.text40} />
        )}
      </Center>
      <Box flex={1}>
        <Text bold color={isUnlocked ? themeColors.text100 : themeColors.text60}>
          {t(`tier_benefit.${name}_key`)}
        </Text>
        {isUnlocked ? (
          <Text size={12} lineHeight={18} color={themeColors.text80}>
            {t(`tier_benefit.${name}_description`, { rank })}
          </Text>
        ) : null}
      </Box>
    </HStack>
  );
};

/** The customer's rank is selected as soon as it is known, and whenever it changes. */
const useSelectedRank = () => {
  const own = useAppSelector(({ userTier }) => userTier.tier?.name ?? 'regular');
  const [selected, setSelected] = useState<TabRank>(TabRanks[0]);
  const [followed, setFollowed] = useState<string>();
  if (own !== followed) {
    setFollowed(own);
    setSelected(TabRanks.find(({ id }) => id === own) ?? selected);
  }
  return [selected, setSelected] as const;
};

/** What each rank takes, and what it gives. */
export const RankTabs = () => {
  const { t } = useTranslation();
  const [selected, setSelected] = useSelectedRank();
  const explanation = useDisclosure();
  const { data, loading, refetch } = useWQuery(GET_VO_TIERS);
  const tiers = data?.vo_tiers as CustomerTier[] | null | undefined;
  const state = readStateOf(tiers, loading);
  const tier = tiers?.find(({ code }) => code === selected.id);
  return (
    <Box borderRadius={16} padding={12} backgroundColor={themeColors.surfacePrimary}>
      <HStack justifyContent="flex-start" gap={4}>
        {TabRanks.map((rank) => (
          <TabBar
            key={rank.id}
            rank={rank}
            isSelected={rank === selected}
            onPress={() => setSelected(rank)}
          />
        ))}
      </HStack>
      <HStack
        alignItems="center"
        justifyContent="space-between"
        gap={8}
        marginVertical={12}
        paddingHorizontal={12}
        paddingVertical={10}
        borderRadius={10}
        backgroundColor={themeColors.background700}
      >
        <TouchArea
          flexDirection="row"
          alignItems="center"
          gap={6}
          accessibilityLabel="show-aum-information"
          spokenLabel={t('tier_home.about_aum')}
          testID="show-aum-information"
          onPress={explanation.onShow}
        >
          <Text size={12} lineHeight={18} color={themeColors.text80}>
            {t('tier.aum')}
          </Text>
          <InfoIcon size={16} color={themeColors.text40} />
        </TouchArea>
        <Text bold flexShrink={1} textAlign="right" testID={`${ID}.aum_range.text`}>
          {getTierAumString(tier?.minThreshold, tier?.maxThreshold)}
        </Text>
      </HStack>
      {state === 'read' ? (
        <Box gap={16} padding={4}>
          {getTierBenefits(tier).map((item) => (
            <BenefitItem key={item.benefit.name} {...item} rank={t(selected.label)} />
          ))}
        </Box>
      ) : (
        <WListState
          state={state}
          what={t('tier_home.benefits')}
          onRetry={() => void refetch()}
          testIDScreen={ID}
        />
      )}
      <Dialog
        isVisible={explanation.isVisible}
        align="left"
        title={t('tier_home.modal_title')}
        content={t('tier_home.modal_description')}
        onClose={explanation.onHide}
        closesBeside
        main={{
          label: t('tier_home.understood'),
          accessibilityLabel: 'understood',
          tapId: 'understood',
          onPress: explanation.onHide,
        }}
      />
    </Box>
  );
};
