import { TimerIcon } from 'phosphor-react-native/src/icons/Timer';
import { useState, type ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { RodizoRoundLogo } from '@/assets/icons/RodizoRoundLogo';
import { MaveloRoundLogo } from '@/assets/icons/MaveloRoundLogo';
import { useRodizoLoginRequest } from '@/core/securities';
import { useAppSelector } from '@/core/state';
import type { AccountState } from '@/core/stock';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import type { ReadState } from '@/core/utils';
import {
  STBottomMenuItem,
  STBottomSheet,
  STText,
  STUnSupportFRSBuy,
  TouchArea,
  useAnnounced,
  type STBottomSheetProps,
} from '@/libs/ui';
import {
  isMissing,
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
  /** How the rows are drawn that hang on what nobody has told yet. */
  unread: ReadState;
  /** Asks for it again. */
  onRetry: () => void;
}

interface RowProps extends WayState {
  icon: ReactNode;
  title: string;
  loading?: boolean;
  /** What the way hangs on is still to come. */
  isAwaited?: boolean;
  onPress: () => void;
  /** What leads on where no order can go, with its name in the events of its taps. */
  next?: { label: TextKey; id: string; onPress: () => unknown };
}

const Row = (props: RowProps) => {
  const { icon, title, isDisabled, text, until = '', loading, isUnread, isAwaited, onPress, next } = props;
  const { t } = useTranslation();
  // It may take seconds to turn out, in a menu that is open.
  useAnnounced(isUnread && !isAwaited ? `${title}. ${t(text)}` : undefined);
  return (
    <STBottomMenuItem
      icon={icon}
      title={title}
      description={`${t(text)} ${until}`.trim()}
      disabled={isDisabled}
      loading={loading}
      onPress={onPress}
      renderTailContent={() =>
        isAwaited ? (
          <ActivityIndicator size="small" color={themeColors.primary80} />
        ) : next ? (
          <TouchArea
            accessibilityLabel={next.id}
            label={t(next.label)}
            paddingHorizontal={12}
            paddingVertical={6}
            borderRadius={16}
            backgroundColor={themeColors.primary100}
            onPress={next.onPress}
          >
            <STText semiBold size={12} lineHeight={16} color={themeColors.iconInButton}>
              {t(next.label)}
            </STText>
          </TouchArea>
        ) : null
      }
    />
  );
};

const OPEN_ACCOUNT = 'stock.stock_order_menu.open_account';

/** The ways that an order of a stock can go, each with what stands on it. */
export const STStockDetailOrderMenu = (props: STStockDetailOrderMenuProps) => {
  const { type, mpConfig, loConfig, rodizoConfig, unread, onRetry, ...sheet } = props;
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
    type === 'Sell' && sellable === false
      ? closing(() => setTimeout(() => setMissing(account), SHEET_GOES))
      : onPress;
  const openingOf = (config: MPConfig | LOConfig, id: string) =>
    type === 'Buy' && isMissing(config.account) && config.supportDevice
      ? ({ label: OPEN_ACCOUNT, id, onPress: closing(config.onCreateAccount) } as const)
      : undefined;

  /** What hangs on an answer that is still to come loads at first; then the customer can ask for it. */
  const rowOf = (state: WayState, next: RowProps['next']): Partial<RowProps> & WayState => {
    if (!state.isUnread) return { ...state, next };
    if (unread === 'loading') return { ...state, isDisabled: true, text: 'common.loading', isAwaited: true };
    return { ...state, next: { label: 'common.retry', id: 'ask-again-in-menu', onPress: onRetry } };
  };
  const isOffered = ({ account }: MPConfig | LOConfig) => type === 'Buy' || !isMissing(account);

  /** The menu stays until the login opens: the button shows that it's on its way. */
  const logIn = (purpose: 'LOGIN' | 'BINDING') => () => {
    const opening = openRodizoLoginWebView({
      custodyCode: rodizoAccount?.custody_code ?? '',
      type: purpose,
      from: 'STStockDetailOrderMenu',
    });
    void opening.then(sheet.onClose);
    return opening;
  };
  const nextAtPartner: Partial<Record<AccountState, () => unknown>> = {
    loggedOut: logIn('LOGIN'),
    opened: logIn('BINDING'),
  };
  const partner = stateOfRodizo(rodizoConfig, type, { status: rodizoAccount?.status, isInReview });
  return (
    <>
      <STBottomSheet {...sheet}>
        {mpConfig.hideOrderMenu || !isOffered(mpConfig) ? null : type === 'Buy' && disableFRSBuy ? (
          <STUnSupportFRSBuy />
        ) : (
          <Row
            {...rowOf(stateOfMP(mpConfig, type), openingOf(mpConfig, 'create-frs-account-in-menu'))}
            icon={<MaveloRoundLogo width={36} height={36} />}
            title={t('stock.stock_order_menu.mavelo_account')}
            onPress={ordering('frs', mpConfig)}
          />
        )}
        {disableACBS || !isOffered(loConfig) ? null : (
          <Row
            {...rowOf(stateOfLO(loConfig, type), openingOf(loConfig, 'create-ws-account-in-menu'))}
            icon={<TimerIcon size={20} color={themeColors.primary100} />}
            title={t('stock.stock_order_menu.lo_title')}
            onPress={ordering('ws', loConfig)}
          />
        )}
        {rodizoConfig.hideOrderMenu ? null : (
          <Row
            loading={rodizoConfig.loading}
            {...rowOf(
              partner,
              partner.next && {
                label: partner.next,
                id: 'create-rodizo-account-in-menu',
                onPress: nextAtPartner[rodizoConfig.account] ?? closing(rodizoConfig.onCreateAccount),
              },
            )}
            icon={<RodizoRoundLogo width={36} height={36} />}
            title={t('stock.stock_order_menu.rodizo_account')}
            onPress={ordering('rodizo', rodizoConfig)}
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
