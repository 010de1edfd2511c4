const TILES = 'static/mavelo-apps-v2/home/mavelo-product';
const BANNERS = '{origin}/static/mavelo-apps-v2/banners';
const WEB_SITE = '{origin}/site';
/** Banners and campaigns are the same for everybody, so what is for new customers only has no place in them. */
const YEAR_OF_SAVING = 'tamberlowv2://ts-special-product/ts-12m';

const products = [
  { type: 'sa', title: 'product_title_new.sa', image: 'sa_1.png' },
  { type: 'mf', title: 'product_title_new.mf', image: 'mf_1.png' },
  { type: 'st', title: 'product_title_new.st', image: 'st_1.png' },
  { type: 're', title: 'product_title_new.re', image: 're_1.png' },
  { type: 'is', title: 'product_title_new.is', image: 'is.png' },
  { type: 'kafi_wealth', title: 'product_title_new.ka', image: 'ka.png' },
];

export const homeContent = {
  'collections/mavelo_products': products.map((product, index) => ({
    ...product,
    image: `{origin}/${TILES}/${product.image}`,
    order: index + 1,
  })),
  // The app brings its own guides; a list here would take their place.
  'documents/configs/user_guides': {},
  'documents/configs/mavelo_local_products': {
    sa: { enabled: true, order: 1, tag: '' },
    mf: { enabled: true, order: 2, tag: '' },
    st: { enabled: true, order: 3, tag: '' },
    is: { enabled: true, order: 4, tag: '' },
    gf: { enabled: true, order: 5, tag: 'common.new' },
    rw: { enabled: true, order: 6, tag: '' },
    ref: { enabled: true, order: 7, tag: '' },
    re: { enabled: true, order: 8, tag: '' },
    kafi_wealth: { enabled: true, order: 9, tag: '' },
  },
  'documents/configs/mavelo_local_products_non_invest': {
    sa: { enabled: true, tag: 'common.popular' },
    st: { enabled: true, tag: '' },
    kafi_wealth: { enabled: true, tag: '' },
    mf: { enabled: true, tag: '' },
    is: { enabled: true, tag: '' },
  },
  'documents/configs/saving_not_invested_content': {
    provided_icons: {
      sa: { url: 'static/mavelo-apps-v2/home-saving-screen/logo-mavelo.png', width: 50, height: 22 },
      mf: { url: 'static/mavelo-apps-v2/home-saving-screen/logo-mavelo.png', width: 50, height: 22 },
      st: { url: 'static/mavelo-apps-v2/home-saving-screen/logo-mavelo.png', width: 50, height: 22 },
      is: { url: 'static/mavelo-apps-v2/home-saving-screen/logo-pvi.png', width: 50, height: 22 },
      kafi_wealth: {
        url: 'static/mavelo-apps-v2/home-saving-screen/logo-kafi.png',
        width: 50,
        height: 22,
      },
    },
  },
  'documents/configs/home_screen': { update_ekyc_idcard_type: { enabled: false } },
  'documents/configs/gs': { gs_product_enable_flag: true, gs_banner_home: true },
  'documents/configs/default_group_banners': {
    banners: [1, 2, 3, 4].map((order) => ({
      id: `cover_${order}`,
      image_url: `{origin}/static/mavelo-apps-v2/group-saving/cover-${order}.png`,
      order,
    })),
  },
  'documents/configs/remote_images': {},
  'documents/configs/referral': {
    section_icon: 'static/mavelo-apps-v2/referral/referral_reward.png',
    loss_section_icon: 'static/mavelo-apps-v2/referral/referral_reward.png',
    releaseDate: '2024-01-01T00:00:00.000Z',
    policy: '{origin}/static/mavelo-apps-v2/referral/policy.png',
    policiesBySchemeId: { 'friends-2024': '{origin}/static/mavelo-apps-v2/referral/policy.png' },
  },
  'documents/configs/stock_fractional_share_config': {
    enabled_feature: true,
    enabled_turn_off_frs_banner: false,
    enabled_mavelo_conversion_promo: true,
    frs_conversion_policy_pdf_url: 'static/documents/conversion-terms.pdf',
    frs_convert_promotion_banner: 'static/mavelo-apps-v2/stock/rodizo/promotion.png',
    frs_conversion_blog_link: '{origin}/site/blog/chuyen-tai-san-sang-rodizo',
    frs_conversion_qanda_link: '{origin}/site/ho-tro/dau-tu/hoi-dap-chuyen-tai-san',
  },
  'documents/configs/stock_disable_features': {},
  'collections/promotion_banner_product': [
    {
      banner: 1,
      image_url: `${BANNERS}/group_saving.png`,
      app_url: 'tamberlowv2://group-savings/campaigns',
    },
    { banner: 2, image_url: `${BANNERS}/invite_friends.png`, app_url: 'tamberlowv2://referral' },
  ],
  'realtime/ads': {
    banners: [
      {
        campaign_id: 'term-saving',
        campaign_name: 'Tích luỹ kỳ hạn 12 tháng',
        start_date: '2024-01-01T00:00:00.000Z',
        end_date: '2099-12-31T00:00:00.000Z',
        order: 1,
        image: `${BANNERS}/ads_term_saving_wide.png`,
        logo: `${BANNERS}/ads_term_saving.png`,
        title: { vi: 'Lãi suất 7%/năm', en: '7% a year' },
        description: {
          vi: 'Tích luỹ kỳ hạn 12 tháng, từ 200,000 đ',
          en: '12-month term savings, from 200,000 đ',
        },
        banner_cta: { label: { vi: 'Xem ngay', en: 'See it' } },
        detail_url: `${WEB_SITE}/khuyen-mai/tich-luy-ky-han-12-thang`,
        cta: { label: { vi: 'Tích luỹ ngay', en: 'Save now' }, url: YEAR_OF_SAVING },
      },
      {
        campaign_id: 'save-every-month',
        campaign_name: 'Thói quen tích luỹ',
        start_date: '2024-01-01T00:00:00.000Z',
        end_date: '2099-12-31T00:00:00.000Z',
        order: 2,
        image: `${BANNERS}/ads_monthly_habit_wide.png`,
        logo: `${BANNERS}/ads_monthly_habit.png`,
        title: { vi: 'Mỗi tháng một khoản nhỏ', en: 'A little every month' },
        description: { vi: '5 cách giữ thói quen tích luỹ', en: '5 ways to keep saving' },
        banner_cta: { label: { vi: 'Đọc bài', en: 'Read it' } },
        detail_url: `${WEB_SITE}/blog/thoi-quen-tich-luy`,
        cta: { label: { vi: 'Bắt đầu tích luỹ', en: 'Start saving' }, url: 'tamberlowv2://saving' },
      },
    ],
  },
};
