import { TimerIcon } from 'phosphor-react-native/src/icons/Timer';
import { useState, type ReactNode } from 'react';
import { RodizoRoundLogo } from '@/assets/icons/RodizoRoundLogo';
import { MaveloRoundLogo } from '@/assets/icons/MaveloRoundLogo';
import { useRodizoLoginRequest } from '@/core/securities';
import { useAppSelector } from '@/core/state';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  STBottomMenuItem,
  STBottomSheet,
  STText,
  STUnSupportFRSBuy,
  TouchArea,
  type STBottomSheetProps,
} from '@/libs/ui';
import {
  stateOfLO,
  stateOfMP,
  stateOfRodizo,
  type LOConfig,
  type MPConfig,
  type RodizoConfig,
  type Side,
  type WayState,
} from '../logic/orderMenu';
import { NotEnoughSellableQtyPopup } from './NotEnoughSellableQtyPopup';

/** The time that the sheet takes to go. */
const SHEET_GOES = 400;

export interface STStockDetailOrderMenuProps extends Omit<STBottomSheetProps, 'children'> {
  type: Side;
  mpConfig: MPConfig;
  loConfig: LOConfig;
  rodizoConfig: RodizoConfig;
}

interface RowProps extends WayState {
  icon: ReactNode;
  title: string;
  loading?: boolean;
  onPress: () => void;
  /** What leads to an account, with its name in the events of its taps. */
  opening?: { label: TextKey; id: string; onPress: () => void };
}

const Row = ({ icon, title, isDisabled, text, until = '', loading, onPress, opening }: RowProps) => {
  const { t } = useTranslation();
  return (
    <STBottomMenuItem
      icon={icon}
      title={title}
      description={`${t(text)} ${until}`.trim()}
      disabled={isDisabled}
      loading={loading}
      onPress={onPress}
      renderTailContent={() =>
        opening && (
          <TouchArea
            accessibilityLabel={opening.id}
            label={t(opening.label)}
            paddingHorizontal={12}
            paddingVertical={6}
            borderRadius={16}
            backgroundColor={themeColors.primary100}
            onPress={opening.onPress}
          >
            <STText semiBold size={12} lineHeight={16} color={themeColors.iconInButton}>
              {t(opening.label)}
            </STText>
          </TouchArea>
        )
      }
    />
  );
};

const OPEN_ACCOUNT = 'stock.stock_order_menu.open_account';

/** The ways that an order of a stock can go, each with what stands on it. */
export const STStockDetailOrderMenu = (props: STStockDetailOrderMenuProps) => {
  const { type, mpConfig, loConfig, rodizoConfig, ...sheet } = props;
  const { t } = useTranslation();
  const { disableFRSBuy, disableACBS } = useAppSelector(({ stock }) => stock.disabledStockFeatures);
  const rodizoAccount = useAppSelector(({ stock }) => stock.rodizoAccount);
  const isInReview = useAppSelector(({ user }) => user?.kyc?.manual_review === 'new');
  const { openRodizoLoginWebView } = useRodizoLoginRequest();
  const [missing, setMissing] = useState<'frs' | 'ws' | 'rodizo'>();

  const closing = (go: () => void) => () => {
    sheet.onClose();
    go();
  };
  /** Without shares to sell the customer is told so, once the sheet is gone. */
  const ordering = (
    account: NonNullable<typeof missing>,
    { sellable, onPress }: MPConfig | LOConfig | RodizoConfig,
  ) =>
    type === 'Sell' && !sellable ? closing(() => setTimeout(() => setMissing(account), SHEET_GOES)) : onPress;
  const openingOf = (config: MPConfig | LOConfig, id: string) =>
    type === 'Buy' && !config.hasAccount && config.supportDevice
      ? ({ label: OPEN_ACCOUNT, id, onPress: closing(config.onCreateAccount) } as const)
      : undefined;

  const logIn = () =>
    void openRodizoLoginWebView({
      custodyCode: rodizoAccount?.custody_code ?? '',
      from: 'STStockDetailOrderMenu',
    });
  const partner = stateOfRodizo(rodizoConfig, type, { status: rodizoAccount?.status, isInReview });
  const isOffered = type === 'Buy' || mpConfig.hasAccount;
  return (
    <>
      <STBottomSheet {...sheet}>
        {mpConfig.hideOrderMenu || !isOffered ? null : type === 'Buy' && disableFRSBuy ? (
          <STUnSupportFRSBuy />
        ) : (
          <Row
            {...stateOfMP(mpConfig, type)}
            icon={<MaveloRoundLogo width={36} height={36} />}
            title={t('stock.stock_order_menu.mavelo_account')}
            onPress={ordering('frs', mpConfig)}
            opening={openingOf(mpConfig, 'create-frs-account-in-menu')}
          />
        )}
        {disableACBS || (type === 'Sell' && !loConfig.hasAccount) ? null : (
          <Row
            {...stateOfLO(loConfig, type)}
            icon={<TimerIcon size={20} color={themeColors.primary100} />}
            title={t('stock.stock_order_menu.lo_title')}
            onPress={ordering('ws', loConfig)}
            opening={openingOf(loConfig, 'create-ws-account-in-menu')}
          />
        )}
        {rodizoConfig.hideOrderMenu ? null : (
          <Row
            {...partner}
            icon={<RodizoRoundLogo width={36} height={36} />}
            title={t('stock.stock_order_menu.rodizo_account')}
            loading={rodizoConfig.loading}
            onPress={ordering('rodizo', rodizoConfig)}
            opening={
              partner.next && {
                label: partner.next,
                id: 'create-rodizo-account-in-menu',
                onPress: closing(rodizoConfig.needLogin ? logIn : rodizoConfig.onCreateAccount),
              }
            }
          />
        )}
      </STBottomSheet>
      <NotEnoughSellableQtyPopup
        visible={!!missing}
        description={`stock.stock_detail.${missing ?? 'frs'}_not_enought_sellable_qty_content`}
        onClose={() => setMissing(undefined)}
      />
    </>
  );
};
