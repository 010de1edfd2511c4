/*
 * Draws a card that introduces the savings partner, and draws nothing once the customer's account
 * there is approved. The highest rate among the products in the store goes into its description.
 * Until products are there, another text without a rate is used.
 */
import { MAVELO_WEBPAGE_URL } from '@/core/constants';
import { getProductRate, useIsKafiAccountApproved } from '@/core/partner-savings';
import { useAppSelector } from '@/core/state';
import { Trans, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Card, RichText, Text } from '@/libs/ui';
import { openUrl } from '@/platform/open-url';

const useHighestRate = () => {
  const products = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.kafiProducts);
  // The products are missing from the store until they have been read, which counts as an empty
  // list here.
  const rates = (products ?? []).map((product) => getProductRate(product));
  // `Math.max()` of nothing is -Infinity, so an empty list gives undefined instead. Rates are
  // fractions: 0.05 and 0.065 give 6.5.
  return rates.length ? formatNumber(Math.max(...rates) * 100, { decimalCount: 2 }) : undefined;
};

/** Presents the partner to who has no account there yet. */
export const IntroCard = () => {
  const { t } = useTranslation();
  const rate = useHighestRate();
  // Stands below the other hooks because React needs the same hooks in each render, also when the
  // card is hidden.
  if (useIsKafiAccountApproved()) return null;
  const learnMore = () =>
    void openUrl(MAVELO_WEBPAGE_URL + t('sc_lending_home_screen.guide_line.intro_link'));
  return (
    <Card variant="flat" testID="sc_lending_screen.intro_card">
      <Text bold size={16} lineHeight={24}>
        {t('sc_lending_home_screen.intro_card_new.title')}
      </Text>
      <RichText
        marginTop={4}
        marginBottom={8}
        text={
          rate
            ? 'sc_lending_home_screen.intro_card_new.description'
            : 'sc_lending_home_screen.intro_card_new.description_unread'
        }
        values={{ rate }}
      />
      <Text color={themeColors.text70}>
        <Trans
          i18nKey="sc_lending_home_screen.intro_card_new.footer"
          components={{ cta: <Text semiBold color={themeColors.primary100} onPress={learnMore} /> }}
        />
      </Text>
    </Card>
  );
};
