import { ConfettiIcon } from 'phosphor-react-native/src/icons/Confetti';
import { useState } from 'react';
import { STAngleRightIcon } from '@/assets/icons/STAngleRightIcon';
import { useDisclosure, useVisits } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, CloseButton, Modal, SCREEN_PADDING_HORIZONTAL, STText, Swiper, TouchArea } from '@/libs/ui';
import { useAhaProfit, type ProfitMilestone } from '../../api/milestones';
import { STDotPagination } from '../STDotPagination';
import { STFinalProfitCard } from './STFinalProfitCard';
import { STProfitCard } from './STProfitCard';

const HEIGHT = 480;

interface SlidesProps {
  milestones: readonly ProfitMilestone[];
  onClose: () => void;
}

const Slides = ({ milestones, onClose }: SlidesProps) => {
  const [page, setPage] = useState(0);
  // The last page has no profit of its own: it shows all of them.
  const slides = milestones.length > 1 ? [...milestones, {}] : milestones;
  const count = slides.length;
  return (
    <Box borderRadius={24} overflow="hidden" paddingBottom={24} backgroundColor={themeColors.background700}>
      <Swiper loop={false} height={HEIGHT} paginationStyle={{ display: 'none' }} onIndexChanged={setPage}>
        {milestones.map((milestone, place) => (
          <STProfitCard key={milestone.id} profitData={milestone} isFocusedSlide={place === page} />
        ))}
        {count > 1 && <STFinalProfitCard listStockGrowth={slides} sliceIndex={page} />}
      </Swiper>
      {count > 1 && (
        <STDotPagination
          curPage={page}
          maxPage={count}
          activeDotColor={themeColors.primary100}
          inactiveDotColor={themeColors.text100}
        />
      )}
      <CloseButton position="absolute" top={16} right={16} onPress={onClose} />
    </Box>
  );
};

/** Tells that stocks of the customer have reached new profits, once; nothing while there are none. */
export const ProfitMilestones = () => {
  const { t } = useTranslation();
  const { isVisible, onShow, onHide } = useDisclosure();
  const { listStockGrowth, getStockGrowthAlerts } = useAhaProfit();
  useVisits(getStockGrowthAlerts);
  /** What the open celebration shows. The server leaves out what has been seen, and may be read meanwhile. */
  const [shown, setShown] = useState(listStockGrowth);
  const milestones = isVisible ? shown : listStockGrowth;
  if (milestones.length === 0) return null;
  const codes = [...new Set(milestones.map(({ stock_asset }) => stock_asset?.code))].join(', ');
  const open = () => {
    setShown(listStockGrowth);
    onShow();
  };
  const close = () => {
    onHide();
    void getStockGrowthAlerts();
  };
  return (
    <>
      <TouchArea
        accessibilityLabel="open-profit-milestones"
        flexDirection="row"
        alignItems="center"
        gap={12}
        marginHorizontal={SCREEN_PADDING_HORIZONTAL}
        padding={12}
        borderRadius={16}
        backgroundColor={themeColors.positive10}
        onPress={open}
      >
        <ConfettiIcon size={24} weight="fill" color={themeColors.positive100} />
        <Box flex={1}>
          <STText bold>{t('stock.aha_profit.title')}</STText>
          <STText size={12} lineHeight={16} numberOfLines={1} color={themeColors.text60}>
            {codes}
          </STText>
        </Box>
        <STAngleRightIcon width={16} height={16} fill={themeColors.text40} />
      </TouchArea>
      <Modal isVisible={isVisible} onBackdropPress={close} onBackButtonPress={close}>
        <Slides milestones={shown} onClose={close} />
      </Modal>
    </>
  );
};
