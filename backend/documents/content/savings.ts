import { seededCustomers } from '../../identity/seeds.ts';
import { SHARED_ACCOUNT } from '../../bank/accounts.ts';
import { AUTO_APPROVED } from '../../savings/payouts.ts';
import { VIP_PRODUCTS } from '../../savings/products.ts';
import { WITHDRAWAL_GAP } from '../../savings/withdrawals.ts';

const BANNERS = '{origin}/static/mavelo-apps-v2/banners';
const INSTRUCTIONS = 'static/mavelo-apps-v2/bank-instructions';
const WEB_SITE = '{origin}/site';

const REFERRAL = { vi: 'Có mã giới thiệu', en: 'With a referral code' };
const CHALLENGE = { vi: 'Trả lời đúng thử thách', en: 'Challenge answered' };

/** Special products for first savings, by what earns them. */
const firstSavings = [
  { id: 'ts-3m-first', tags: { referral: REFERRAL } },
  { id: 'ts-1m-challenge', tags: { challenge: CHALLENGE } },
  {
    id: 'ts-3m-first-challenge',
    refProductId: 'ts-3m-first',
    tags: { referral: REFERRAL, challenge: CHALLENGE },
  },
].map((offer) => ({ ...offer, icon: `${BANNERS}/ads_term_saving.png` }));

export const savingsContent = {
  'documents/configs/ts': { ts_product_enable_flag: true, ts_promotion_products: firstSavings },
  'documents/configs/saving': { fs_withdrawal_time_gap: WITHDRAWAL_GAP },
  'documents/saving/auto_approved_amount_limit': AUTO_APPROVED,
  'documents/saving/portfolio_non_invested': {
    fs: { tag: 'common.popular', description_key: 'sa_home.fs.description_1' },
    ts: { tag: 'common.best', description_key: 'sa_home.ts.personal_description_1' },
    gs: { tag: 'common.promotion', description_key: 'sa_home.ts.group_description_1' },
  },
  'documents/configs/enable_reward': { enable_reward_all: true },
  'documents/configs/customer_tiering': {
    isEnabled: true,
    isEnabledPrelive: true,
    policyUrl: '{origin}/static/mavelo-apps-v2/tier/policy.png',
    offerDepositLimit: 500_000_000,
  },
  'documents/configs/urbox': { hotline: '1900 0000' },
  'documents/vip_configs/special_products': {
    whitelist: [
      {
        userIds: [seededCustomers.premium.id],
        productIds: VIP_PRODUCTS,
        endDate: '2099-12-31T16:59:59.000Z',
      },
    ],
    policy_url: `${WEB_SITE}/chinh-sach-vip`,
  },
  'documents/configs/saving_introductions': {
    fs: {
      title: { vi: 'Tích luỹ linh hoạt là gì?', en: 'What are flexible savings?' },
      url: `${WEB_SITE}/tich-luy-linh-hoat`,
      enabled: true,
    },
    ts: {
      title: { vi: 'Tích luỹ kỳ hạn là gì?', en: 'What are term savings?' },
      url: `${WEB_SITE}/tich-luy-ky-han`,
      enabled: true,
    },
  },
  'documents/configs/home_non_invested_content_config': {
    ts_products: [
      {
        id: 'ts-3m-first',
        tag: 'promotion_product',
        image: '{origin}/static/mavelo-apps-v2/home/mavelo-product/sa_2.png',
      },
    ],
  },
  'documents/configs/onboarding_challenges': {
    coding_challenge: {
      enabled: true,
      quiz: {
        image_url: 'static/mavelo-apps-v2/savings/challenge.png',
        question: {
          vi: 'Gửi 10 triệu đồng kỳ hạn 12 tháng với lãi suất 6%/năm, tiền lãi trước thuế là bao nhiêu?',
          en: 'You save 10 million đ for 12 months at 6% a year. How much interest is that before tax?',
        },
        options: [
          { id: 1, value: '60,000 đ' },
          { id: 2, value: '600,000 đ' },
          { id: 3, value: '6,000,000 đ' },
        ],
        correct_id: 2,
      },
    },
  },
  'documents/configs/saving_portfolio_top_banner': { is_enabled: false },
  'documents/configs/virtual_account_notify': {
    enabled: false,
    title: { vi: 'Số tài khoản nhận tiền của riêng bạn', en: 'An account number of your own' },
    descriptions: [
      {
        vi: 'Chuyển khoản đến số tài khoản chỉ dành cho bạn',
        en: 'Transfer to a number that is yours alone',
      },
      {
        vi: 'Giao dịch được ghi nhận tự động, thường trong vài phút',
        en: 'Your transfer is recorded automatically, usually within minutes',
      },
    ],
    banner: `${BANNERS}/virtual_account.png`,
  },
  'documents/configs/bank_qr_instruction': {
    default: [`${INSTRUCTIONS}/qr_1.png`, `${INSTRUCTIONS}/qr_2.png`, `${INSTRUCTIONS}/qr_3.png`],
  },
  'documents/configs/bank_success_transfer': { default: `${INSTRUCTIONS}/success.png` },
  'documents/configs/ts_rollover_gift': { blog_url: `${WEB_SITE}/blog/tai-tuc`, products: [] },
  'collections/payment-bank-info-production': [SHARED_ACCOUNT],
  'collections/saving_product_intro_banner': [{ banner: 1, image_url: `${BANNERS}/three_steps.png` }],
};
