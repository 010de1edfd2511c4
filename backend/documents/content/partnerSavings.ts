import { PRODUCTS, PROMOTION } from '../../partner-savings/products.ts';

const descriptions = PRODUCTS.map(({ code, descriptions: texts }) => [code, texts] as const);

export const partnerSavingsContent = {
  'documents/configs/kafi': { enabled: true },
  'documents/configs/sc_lending_promotion': {
    code: PROMOTION.code,
    enabled: true,
    rate: PROMOTION.rate,
  },
  'documents/configs/sc_lending_home': {
    announcement: { visible: false, title: '', description: '', cta: { title: '', link: '' } },
    products: { description: Object.fromEntries(descriptions) },
  },
  // The app brings its own questions; a list here would take their place.
  'documents/configs/sc_lending_home_faq': {},
};
