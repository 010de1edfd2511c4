import { ArrowsClockwiseIcon } from 'phosphor-react-native/src/icons/ArrowsClockwise';
import { ArrowUUpLeftIcon } from 'phosphor-react-native/src/icons/ArrowUUpLeft';
import { TrendUpIcon } from 'phosphor-react-native/src/icons/TrendUp';
import { useRouteParams } from '@/core/navigation';
import { getK90ExtraInfo } from '@/core/partner-savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inPercent } from '@/core/utils';
import { Caption, SavingsWrapGift, Text } from '@/libs/ui';
import { ProductIntroduction } from '../../components/introduction/ProductIntroduction';
import { SavingsKafiRow } from '../../components/SavingsKafiRow';
import { useKafiProduct } from '../../logic/useKafiProduct';

const PICTURE = 'static/mavelo-apps-v2/home-saving-screen/K-90.png';

/** Presents the product with a term. */
export const SavingsK90IntroductionScreen = () => {
  const { t } = useTranslation();
  const { productId } = useRouteParams('SavingsK90IntroductionScreen');
  const { product, promotion, state, retry } = useKafiProduct(productId);
  const { duration, interest } = getK90ExtraInfo(product);
  return (
    <ProductIntroduction
      title={t('sa_kafi_intro.k90_saving')}
      reasons={[
        [TrendUpIcon, t('sa_kafi_intro.k90_desc_1')],
        [ArrowsClockwiseIcon, t('sa_kafi_intro.k90_desc_2')],
        [ArrowUUpLeftIcon, t('sa_kafi_intro.k90_desc_3')],
      ]}
      product={product}
      state={state}
      onRetry={retry}
      picture={PICTURE}
      testIDScreen="savings_k90_introduction_screen"
    >
      <SavingsKafiRow
        leftContent={t('sa_kafi_intro.investment_time')}
        rightContent={`${duration} ${t('sa_kafi_intro.day')}`}
      />
      <SavingsKafiRow
        leftContent={t('sa_kafi_intro.interest')}
        rightContent={
          <SavingsWrapGift hasPromotion={(promotion?.rate ?? 0) > 0}>
            <Text bold color={themeColors.primary100}>
              {t('sa_kafi_intro.interest_rate_per_year', {
                rate: inPercent(interest),
              })}
            </Text>
          </SavingsWrapGift>
        }
      />
      {promotion?.enabled ? <Caption marginTop={8}>{t('sa_kafi_intro.k90_note')}</Caption> : null}
    </ProductIntroduction>
  );
};
