import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { RodizoLogo } from '@/assets/icons/RodizoLogo';
import { useSending } from '@/core/hooks';
import { toStockPortfolio, useRodizoLoginRequest } from '@/core/securities';
import { useStockAccountStatus } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { wait } from '@/core/utils';
import { Center, LoadingDots, WResultScreen } from '@/libs/ui';
import { switchToPendingReview } from '../api/openAccount';

const ID = 'STRodizoAccountProcessScreen';
/** What the partner needs to decide, and the customer to read the news. */
const DECIDING = 3000;
const READING = 1500;

/** Waits for the partner; when the account is there already, its login follows. */
const useProgress = () => {
  const logEvent = useLogEvent();
  const { fetchRodizo } = useStockAccountStatus();
  const [link] = useSending(useRodizoLoginRequest().findRodizoLogin);
  const [phase, setPhase] = useState<'creating' | 'success' | 'pending'>('creating');
  const isLinking = useRef(false);

  const follow = useEffectEvent(async () => {
    const told = await switchToPendingReview();
    const account = fetchRodizo();
    // When that answer is lost, nobody else will tell of an account that is open.
    const custodyCode = told || (await account).data?.st_partner_main_account?.custody_code;
    if (!custodyCode) return setPhase('pending');
    logEvent('stock_binding_created_success', { partner: 'rodizo', account_id: custodyCode });
    setPhase('success');
    await wait(READING);
    isLinking.current = true;
    await link({ custodyCode, type: 'BINDING', from: ID });
  });
  // Whoever leaves meanwhile has applied all the same, and the partner has to hear of it.
  useEffect(() => void setTimeout(() => void follow(), DECIDING), []);

  // Whoever leaves the login finds it again in the portfolio.
  useFocusEffect(
    useCallback(() => {
      if (isLinking.current) toStockPortfolio();
    }, []),
  );
  return phase;
};

/** The partner is opening the account. */
export const STRodizoAccountProcessScreen = () => {
  const { t } = useTranslation();
  const phase = useProgress();
  const isWaiting = phase === 'pending';
  return (
    <WResultScreen
      status={phase === 'success' ? 'success' : 'pending'}
      logo={<RodizoLogo />}
      title={t(`stock.rodizo_account_process.${phase}_title`)}
      description={t(`stock.rodizo_account_process.${phase}_description`)}
      button={
        isWaiting
          ? {
              label: t('stock.rodizo_account_process.complete'),
              accessibilityLabel: 'complete',
              onPress: toStockPortfolio,
            }
          : undefined
      }
      onClose={isWaiting ? toStockPortfolio : undefined}
      testIDScreen={ID}
    >
      {!isWaiting && (
        <Center>
          <LoadingDots />
        </Center>
      )}
    </WResultScreen>
  );
};
