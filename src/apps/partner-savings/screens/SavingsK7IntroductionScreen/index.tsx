import { ArrowUUpLeftIcon } from 'phosphor-react-native/src/icons/ArrowUUpLeft';
import { MoneyIcon } from 'phosphor-react-native/src/icons/Money';
import { TrendUpIcon } from 'phosphor-react-native/src/icons/TrendUp';
import { useRouteParams } from '@/core/navigation';
import { getProductRate } from '@/core/partner-savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inPercent } from '@/core/utils';
import { Caption, SavingsWrapGift, Text } from '@/libs/ui';
import { ProductIntroduction } from '../../components/introduction/ProductIntroduction';
import { SavingsKafiRow } from '../../components/SavingsKafiRow';
import { WeeklyRates } from '../../components/WeeklyRates';
import { useKafiProduct } from '../../logic/useKafiProduct';

const PICTURE = 'static/mavelo-apps-v2/home-saving-screen/K-7.png';

/** Presents the product without a term, whose rate grows by the week. */
export const SavingsK7IntroductionScreen = () => {
  const { t } = useTranslation();
  const { productId } = useRouteParams('SavingsK7IntroductionScreen');
  const { product, promotion, state, retry } = useKafiProduct(productId);
  const rate = inPercent(getProductRate(product));
  return (
    <ProductIntroduction
      title={t('sa_kafi_intro.k7_saving')}
      reasons={[
        [TrendUpIcon, t('sa_kafi_intro.k7_desc_1')],
        [MoneyIcon, t('sa_kafi_intro.k7_desc_2')],
        [ArrowUUpLeftIcon, t('sa_kafi_intro.k7_desc_3')],
      ]}
      product={product}
      state={state}
      onRetry={retry}
      picture={PICTURE}
      testIDScreen="savings_k7_introduction_screen"
    >
      <SavingsKafiRow
        leftContent={t('sa_kafi_intro.investment_time')}
        rightContent={t('sa_kafi_intro.investment_time_k7')}
      />
      <SavingsKafiRow
        leftContent={t('sa_kafi_intro.interest_max')}
        rightContent={
          <SavingsWrapGift hasPromotion={(promotion?.rate ?? 0) > 0}>
            <Text bold color={themeColors.primary100}>
              {t('sa_kafi_intro.interest_rate_per_year', { rate })}
            </Text>
          </SavingsWrapGift>
        }
      />
      <Text bold marginTop={16} marginBottom={8}>
        {t('sa_kafi_intro.weekly_rate_title')}
      </Text>
      <WeeklyRates rates={product?.rates} />
      {promotion?.enabled ? <Caption marginTop={8}>{t('sa_kafi_intro.k7_note')}</Caption> : null}
    </ProductIntroduction>
  );
};
