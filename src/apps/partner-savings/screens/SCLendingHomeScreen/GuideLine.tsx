import { CalculatorIcon } from 'phosphor-react-native/src/icons/Calculator';
import { HandCoinsIcon } from 'phosphor-react-native/src/icons/HandCoins';
import { MoneyIcon } from 'phosphor-react-native/src/icons/Money';
import { WalletIcon } from 'phosphor-react-native/src/icons/Wallet';
import { useTranslation } from '@/core/texts';
import { WGuideTiles } from '@/libs/ui';
import { openGuide } from '../../logic/openGuide';

const GUIDES = [
  { icon: HandCoinsIcon, name: 'intro' },
  { icon: CalculatorIcon, name: 'interest_calculator' },
  { icon: WalletIcon, name: 'deposit' },
  { icon: MoneyIcon, name: 'withdrawal' },
] as const;

/** Web pages that explain savings at the partner; each language has its own. */
export const GuideLine = () => {
  const { t } = useTranslation();
  return (
    <WGuideTiles
      title={t('sc_lending_home_screen.guide_line.title_new')}
      guides={GUIDES.map(({ icon, name }) => ({
        icon,
        title: t(`sc_lending_home_screen.guide_line.${name}`),
        accessibilityLabel: 'press-guide-line',
        open: () => openGuide(name),
      }))}
    />
  );
};
