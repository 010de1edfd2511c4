import type { Icon } from 'phosphor-react-native';
import { CalculatorIcon } from 'phosphor-react-native/src/icons/Calculator';
import { ChartBarIcon } from 'phosphor-react-native/src/icons/ChartBar';
import { ChartLineUpIcon } from 'phosphor-react-native/src/icons/ChartLineUp';
import { ChatTextIcon } from 'phosphor-react-native/src/icons/ChatText';
import { HandshakeIcon } from 'phosphor-react-native/src/icons/Handshake';
import { ListBulletsIcon } from 'phosphor-react-native/src/icons/ListBullets';
import { MoneyIcon } from 'phosphor-react-native/src/icons/Money';
import { PiggyBankIcon } from 'phosphor-react-native/src/icons/PiggyBank';
import { PlusCircleIcon } from 'phosphor-react-native/src/icons/PlusCircle';
import { QuestionIcon } from 'phosphor-react-native/src/icons/Question';
import { StarIcon } from 'phosphor-react-native/src/icons/Star';
import { WalletIcon } from 'phosphor-react-native/src/icons/Wallet';

/** The icons that configuration documents may name. */
export const REGULAR_ICON_MAP: Partial<Record<string, Icon>> = {
  faPiggyBank: PiggyBankIcon,
  faCalculator: CalculatorIcon,
  faWallet: WalletIcon,
  faChartMixed: ChartBarIcon,
  faMoneyCheckDollar: MoneyIcon,
  faHandshakeSimple: HandshakeIcon,
  faStar: StarIcon,
  faCirclePlus: PlusCircleIcon,
  faChartLine: ChartLineUpIcon,
  faCircleQuestion: QuestionIcon,
  faMessage: ChatTextIcon,
  faListUl: ListBulletsIcon,
};
