import { getProductRate, SavingsKafiAccountStatus } from '@/core/partner-savings';
import { useAppSelector } from '@/core/state';
import { Trans, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inPercent } from '@/core/utils';
import { Card, RichText, Text, TextLink } from '@/libs/ui';
import { openGuide } from '../../logic/openGuide';

const useHighestRate = () => {
  const products = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.kafiProducts);
  const rates = (products ?? []).map((product) => getProductRate(product));
  return rates.length ? inPercent(Math.max(...rates)) : undefined;
};

/** Presents the partner to whoever has no account there yet. */
export const IntroCard = () => {
  const { t } = useTranslation();
  const rate = useHighestRate();
  const account = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.kafiAccount);
  if (!account || account.status === SavingsKafiAccountStatus.APPROVED) return null;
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
          components={{
            cta: <TextLink onPress={() => openGuide('intro')} />,
          }}
        />
      </Text>
    </Card>
  );
};
