import { TrendDownIcon } from 'phosphor-react-native/src/icons/TrendDown';
import { TrendUpIcon } from 'phosphor-react-native/src/icons/TrendUp';
import { useState } from 'react';
import Animated from 'react-native-reanimated';
import { push, type RouteName } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogUserTap } from '@/core/tracking';
import { STBottomMenuItem, STBottomSheet } from '@/libs/ui';
import { ALERT_KINDS, ALERT_SCREENS, type AlertKind } from '../../logic/alertKinds';

interface STCreatePriceAlertMenuProps {
  visible: boolean;
  code: string;
  /** The customer holds shares of it. */
  ownStock: boolean;
  fromScreen: RouteName;
  onClose: () => void;
}

const KINDS = {
  increase: ['rise_above', 'move_above', 'profit_at'],
  decrease: ['drop_below', 'move_below', 'loss_at'],
} as const satisfies Record<string, readonly AlertKind[]>;
type Direction = keyof typeof KINDS;

const APPEAR = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 200,
} as const;

const Directions = ({ onChoose }: { onChoose: (direction: Direction) => void }) => {
  const { t } = useTranslation();
  return (
    <>
      <STBottomMenuItem
        title={t('stock.stock_price_alert.stock_price_increase_title')}
        icon={<TrendUpIcon size={20} color={themeColors.positive100} />}
        onPress={() => onChoose('increase')}
      />
      <STBottomMenuItem
        title={t('stock.stock_price_alert.stock_price_decrease_title')}
        icon={<TrendDownIcon size={20} color={themeColors.destructive} />}
        onPress={() => onChoose('decrease')}
      />
    </>
  );
};

const Menu = ({ code, ownStock, fromScreen, onClose }: STCreatePriceAlertMenuProps) => {
  const { t } = useTranslation();
  const logTap = useLogUserTap();
  const isTradingHidden = useAppSelector(({ stock }) => stock.disabledStockFeatures.hideMPOrder);
  const [direction, setDirection] = useState<Direction>();
  const create = (kind: AlertKind) => {
    const { button } = ALERT_KINDS[kind];
    logTap({
      screen_name: 'CreatePriceAlertMenu',
      label: button,
      button_id: button,
      type: 'button',
      extraParams: { stock_code: code },
    });
    onClose();
    push(ALERT_SCREENS[kind], { code, fromScreen });
  };
  const kinds = direction ? KINDS[direction] : [];
  return (
    <STBottomSheet
      visible
      title={t(`stock.stock_price_alert.modal_title.${direction ?? 'default'}`)}
      onClose={onClose}
    >
      {direction ? null : <Directions onChoose={setDirection} />}
      {direction && (
        <Animated.View style={APPEAR}>
          {kinds.map((kind) => {
            const isOfHolders = ALERT_KINDS[kind].type === 'GROWTH';
            if (isOfHolders && isTradingHidden) return null;
            const isDisabled = isOfHolders && !ownStock;
            return (
              <STBottomMenuItem
                key={kind}
                title={t(`stock.stock_price_alert.${kind}_title`)}
                description={isDisabled ? t('stock.stock_price_alert.apply_for_holding_shares') : undefined}
                disabled={isDisabled}
                onPress={() => create(kind)}
              />
            );
          })}
        </Animated.View>
      )}
    </STBottomSheet>
  );
};

/** What the customer wants to hear of: first whether the price rises or falls, then how far. */
export const STCreatePriceAlertMenu = (props: STCreatePriceAlertMenuProps) =>
  props.visible ? <Menu {...props} /> : null;
