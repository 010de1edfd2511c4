import type { Translated } from '@/core/texts';
import type vi from './vi';

export default {
  home: {
    gs_section_title: 'Save with friends',
    saving_products: 'savings products',
    invested_sa_card_button_label: 'Save now',
  },
  ads_detail_screen: { page: 'the offer', over: 'This offer has ended.' },
  banner_detail_screen: { go_to_deposit_label: 'Save now' },
  zalo_oa_widget: {
    title: 'Follow us on Zalo',
    description: 'News about rates and offers',
    cta: 'Take a look',
  },
} satisfies Translated<typeof vi>;
