/*
 * Draws the two cards that offer to move cash or shares, both through one shared `Card`. A card is
 * enabled from a value of 1 upwards, and that one test picks its description, its opacity and
 * whether its button works. The cash card calls its `onPress` directly, while the stock card hands
 * it to `useWhileTrading`, which also supplies the busy state and a notice to render.
 */
import type { Icon } from 'phosphor-react-native';
import { ArrowsLeftRightIcon } from 'phosphor-react-native/src/icons/ArrowsLeftRight';
import { StackIcon } from 'phosphor-react-native/src/icons/Stack';
import type { ReactNode } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, STButton, STText } from '@/libs/ui';
import { useWhileTrading } from '../../components/conversion/useWhileTrading';

/**
 * What differs between the cards. The texts come in already translated, and `button.id` becomes
 * the button's accessibility label, apart from the label that the customer reads.
 */
interface CardProps {
  icon: Icon;
  title: string;
  description: string;
  button: { label: string; id: string };
  /** Whether there is anything to move. */
  isEnabled: boolean;
  /**
   * Puts the button into its loading state without dimming the card. The cash card leaves it out,
   * as its press waits for nothing.
   */
  isBusy?: boolean;
  onPress: () => void;
  children?: ReactNode;
}

/**
 * A disabled card stays visible at half opacity with its button off, so that its description can
 * tell why nothing can move. The children stand between the description and the button.
 */
const Card = ({
  icon: Picture,
  title,
  description,
  button,
  isEnabled,
  isBusy,
  onPress,
  children,
}: CardProps) => (
  <Box
    gap={12}
    padding={16}
    borderRadius={16}
    backgroundColor={themeColors.surfacePrimary}
    opacity={isEnabled ? 1 : 0.5}
  >
    <Picture size={24} color={themeColors.primary100} />
    <Box gap={4}>
      <STText bold size={16} lineHeight={24}>
        {title}
      </STText>
      <STText color={themeColors.text80}>{description}</STText>
    </Box>
    {children}
    <STButton
      title={button.label}
      accessibilityLabel={button.id}
      disabled={!isEnabled}
      loading={isBusy}
      onPress={onPress}
    />
  </Box>
);

/** All the money of the own account moves. */
export const STTransferCash = ({ cash = 0, onPress }: { cash?: number | null; onPress: () => void }) => {
  const { t } = useTranslation();
  // The default value covers only undefined, so null still needs the `??`. A balance of 0.5 or
  // null leaves the card disabled, and 1 enables it.
  const isEnabled = (cash ?? 0) >= 1;
  return (
    <Card
      icon={ArrowsLeftRightIcon}
      title={t('stock.transfer_cash.transfer_buy_power_to_rodizo')}
      description={t(
        isEnabled ? 'stock.transfer_cash.transfer_all_money' : 'stock.transfer_cash.current_buy_power',
      )}
      button={{ label: t('stock.transfer_cash.transfer'), id: 'transfer-cash' }}
      isEnabled={isEnabled}
      onPress={onPress}
    />
  );
};

interface STTransferStockProps {
  marketValue?: number | null;
  onPress: () => void;
}

/** Shares move one stock at a time. */
export const STTransferStock = ({ marketValue, onPress }: STTransferStockProps) => {
  const { t } = useTranslation();
  // `notice` has to be rendered along with the card, or what the hook has to say wouldn't appear.
  const { start, isAsking, notice } = useWhileTrading();
  // The same threshold as for cash: a missing value counts as 0, and 1 is enough. It also decides
  // whether the trading time and the notice text are shown inside the card.
  const isEnabled = (marketValue ?? 0) >= 1;
  return (
    <>
      <Card
        icon={StackIcon}
        title={t('stock.transfer_stock.transfer_stock_to_rodizo')}
        description={t(
          isEnabled
            ? 'stock.transfer_stock.transfer_stock_to_rodizo_description'
            : 'stock.transfer_stock.you_have_no_mavelo_stock',
        )}
        button={{ label: t('stock.transfer_stock.transfer'), id: 'transfer-stock' }}
        isEnabled={isEnabled}
        isBusy={isAsking}
        onPress={() => void start(onPress)}
      >
        {isEnabled && (
          <Box gap={4}>
            <STText bold>{t('stock.transfer_stock.time_trading')}</STText>
            <STText fontStyle="italic" size={12} lineHeight={18} color={themeColors.text60}>
              {t('stock.transfer_stock.notice')}
            </STText>
          </Box>
        )}
      </Card>
      {notice}
    </>
  );
};
