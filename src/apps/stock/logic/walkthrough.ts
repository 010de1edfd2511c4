import { STUserFunctionStatusType } from '@/core/constants/stock';
import type { TextKey } from '@/core/texts';
import { fromCDN } from '@/core/utils';

const FILES = 'static/mavelo-apps-v2/stock/walkthrough';

export interface WalkthroughStep {
  type: STUserFunctionStatusType;
  title: TextKey;
  isCompleted: boolean;
  isDisabled?: boolean;
  /** The server's name of what earns a reward here. */
  referenceGiftType?: string;
  /** What the reward is for. */
  gift?: TextKey;
  guideVideo?: { title: TextKey; url: string };
  thumbnailUrl?: string;
}

export interface StepsTaken {
  /** An own stock account. */
  hasAccount: boolean;
  hasPinCode: boolean;
  hasDeposit: boolean;
  hasBought: boolean;
}

const TYPES = STUserFunctionStatusType;

/** The four steps to a first stock. */
export const stepsFor = ({ hasAccount, ...taken }: StepsTaken): WalkthroughStep[] => [
  {
    type: TYPES.OPEN_MAVELO_ACCOUNT,
    title: 'stock.homepage.walkthrough.open_mavelo_account',
    isCompleted: hasAccount,
    referenceGiftType: 'CREATE_FRS_ACCOUNT',
    gift: 'stock.homepage.walkthrough.open_frs_account_reward',
  },
  {
    type: TYPES.SETUP_PIN,
    title: 'stock.homepage.walkthrough.setup_pin',
    isCompleted: taken.hasPinCode,
  },
  {
    type: TYPES.DEPOSIT_FRS_ACCOUNT,
    title: 'stock.homepage.walkthrough.deposit',
    isCompleted: taken.hasDeposit,
    isDisabled: !hasAccount,
    referenceGiftType: 'FRS_DEPOSIT',
    gift: 'stock.homepage.walkthrough.deposit_frs_account_reward',
    guideVideo: {
      title: 'stock.homepage.walkthrough.deposit_guide',
      url: fromCDN(`${FILES}/deposit_guide.mp4`),
    },
    thumbnailUrl: fromCDN(`${FILES}/thumbnail_deposit.png`),
  },
  {
    type: TYPES.BUY_FRS_STOCK,
    title: 'stock.homepage.walkthrough.buy_stock',
    isCompleted: taken.hasBought,
    referenceGiftType: 'BUY_FRS_STOCK',
    gift: 'stock.homepage.walkthrough.buy_frs_reward',
    guideVideo: {
      title: 'stock.homepage.walkthrough.buy_stock_guide',
      url: fromCDN(`${FILES}/buy_stock_guide_v2.mp4`),
    },
    thumbnailUrl: fromCDN(`${FILES}/thumbnail_buy.png`),
  },
];
