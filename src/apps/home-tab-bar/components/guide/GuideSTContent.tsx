import { useDisclosure } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useRodizoLoginRequest } from '@/core/securities';
import { store } from '@/core/state';
import { setSubAccountNoToBuyStock } from '@/core/state/slices/stock';
import { useMarketStatus } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { inDong } from '@/core/utils';
import {
  Box,
  getHeight,
  HStack,
  STBottomSheetAccountDepositSelector,
  STBottomSheetAccountPlaceOrder,
  Text,
  WButton,
  WUnread,
  type STAccountOption,
} from '@/libs/ui';
import { useStockGuide } from '../../logic/guide/useStockGuide';
import { GuideSection } from './GuideSection';
import { GuideSteps } from './GuideSteps';

const PRODUCT = { product_type: 'st' } as const;

/** What the first step says while there is no account that can be used, and its button. */
const OPENING = {
  NEW: ['st_rodizo_card_create_account_description', 'continue'],
  PENDING_REVIEW: ['st_rodizo_card_create_account_pending_description', undefined],
  PENDING: ['st_rodizo_card_create_account_pending_description', 'st_rodizo_card_open_account'],
  ACCOUNT_OPENED: ['account_opened', undefined],
  REJECTED: ['not_matched_condition', 'try_again'],
  BINDING_FAILED: ['not_matched_condition', 'try_again'],
  APPROVED: ['st_rodizo_card_create_account_description', 'st_rodizo_card_open_account'],
} as const;

type Guide = ReturnType<typeof useStockGuide>;

const OpenAccount = ({ status, custodyCode, hasAccount, isUnknown, retry }: Guide) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { openRodizoLoginWebView } = useRodizoLoginRequest();
  const title = t('home_guide_card.st_rodizo_card_create_account_title');
  if (hasAccount) return <GuideSection variant="checked" title={title} />;
  if (isUnknown)
    return (
      <GuideSection variant="uncheck" title={title}>
        <WUnread what={t('home_guide_card.rodizo_account')} onRetry={retry} testIDScreen="home_screen" />
      </GuideSection>
    );

  const [description, cta] = OPENING[status ?? 'APPROVED'];
  const create = () => {
    logEvent('tap_newuser_guide', { ...PRODUCT, status: 'create', step: 1 });
    navigate('STRodizoIntroductionScreen');
  };
  const link = () =>
    store.getState().user?.phone &&
    openRodizoLoginWebView({ custodyCode, type: 'BINDING', from: 'HomeScreen' });
  return (
    <GuideSection
      variant="uncheck"
      title={title}
      description={t(`home_guide_card.${description}`)}
      tag={status === 'PENDING_REVIEW' ? t('home_guide_card.pending_result') : undefined}
      ctaLabel={cta && t(`home_guide_card.${cta}`)}
      onPress={cta && create}
    >
      {status === 'ACCOUNT_OPENED' ? (
        <Box alignSelf="flex-end" marginTop={12}>
          <WButton
            label={t('home_guide_card.linking_account')}
            onPress={link}
            testID="home_guide_card.linking_account.touch_area"
          />
        </Box>
      ) : null}
    </GuideSection>
  );
};

const Deposit = ({ hasAccount, hasMoney, totalMoney, accounts }: Guide) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { isVisible, onShow, onHide } = useDisclosure();
  const deposit = () => {
    logEvent('tap_newuser_guide', { ...PRODUCT, status: 'deposit', step: 2 });
    onShow();
  };
  const reached = hasMoney ? 'checked' : 'uncheck';
  return (
    <>
      <GuideSection
        variant={hasAccount ? reached : 'disabled'}
        title={t('home_guide_card.st_card_deposit_title')}
        description={hasMoney ? undefined : t('home_guide_card.st_card_deposit_description')}
        ctaLabel={t('home_guide_card.deposit')}
        onPress={hasAccount && !hasMoney ? deposit : undefined}
        subCtaLabel={hasMoney ? t('home_guide_card.st_card_deposit_sub_cta') : undefined}
        onPressSubCta={deposit}
      >
        <HStack
          marginTop={12}
          padding={10}
          borderRadius={12}
          justifyContent="space-between"
          backgroundColor={themeColors.primary5}
        >
          <Text bold>{t('home_guide_card.total_cash')}</Text>
          <Text>{inDong(totalMoney)}</Text>
        </HStack>
      </GuideSection>
      <STBottomSheetAccountDepositSelector
        visible={isVisible}
        accounts={accounts}
        height={getHeight(35)}
        onClose={onHide}
      />
    </>
  );
};

const Buy = ({ hasAccount, hasMoney, accounts, isLoading }: Guide) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { isVisible, onShow, onHide } = useDisclosure();
  const { tradingTime, getMarketInformation } = useMarketStatus();
  const buy = () => {
    logEvent('tap_newuser_guide', { ...PRODUCT, status: 'buying', step: 3 });
    void getMarketInformation();
    onShow();
  };
  const choose = ({ id, accountType }: STAccountOption) => {
    onHide();
    store.dispatch(setSubAccountNoToBuyStock(id));
    navigate('STRodizoBuyListing', { orderType: 'LO', tradingTime, accountType, subAccountNo: id });
  };
  return (
    <>
      <GuideSection
        variant={hasMoney ? 'uncheck' : 'disabled'}
        title={t('home_guide_card.st_card_buy_stock_title')}
        description={t('home_guide_card.st_card_buy_stock_description')}
        ctaLabel={t('home_guide_card.buy')}
        onPress={hasAccount && hasMoney ? buy : undefined}
      />
      <STBottomSheetAccountPlaceOrder
        type="Buy"
        visible={isVisible}
        loading={isLoading}
        accounts={accounts}
        onPressAccount={choose}
        onClose={onHide}
      />
    </>
  );
};

/** The way to the first stock, through an account at the partner. */
export const GuideSTContent = () => {
  const guide = useStockGuide();
  const afterAccount = guide.hasAccount ? 'pay' : 'choose';
  // The key closes the sheet for paying in when the accounts are read anew. The one for buying waits for them.
  return (
    <GuideSteps
      isLoading={guide.isLoading}
      foldedTo={guide.hasMoney ? 'buy' : afterAccount}
      opensExpanded={guide.hasAccount}
      choose={<OpenAccount {...guide} />}
      pay={<Deposit key={`${guide.isLoading}`} {...guide} />}
      buy={<Buy {...guide} />}
    />
  );
};
