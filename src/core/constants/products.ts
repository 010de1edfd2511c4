import { Config } from '../config';
import { fromCDN } from '../utils/links';

/** A product tile of the home screen; the titles are translation keys. */
export interface ProductTile {
  image: string;
  order: number;
  title: string;
  title_shorthand: string;
  type: string;
}

const PICTURES = 'static/mavelo-apps-v2/home/mavelo-product/';

/** The code of a product's texts where it differs from its type. */
const TEXT_CODES: Record<string, string> = { kafi_wealth: 'ka' };

const tiles = (products: [type: string, image: string][]): ProductTile[] =>
  products.map(([type, image], index) => {
    const code = TEXT_CODES[type] ?? type;
    return {
      image,
      order: index + 1,
      title: `product_title_new.${code}`,
      title_shorthand: `product_title_shorthand_new.${code}`,
      type,
    };
  });

const onHost = (file: string) => `${Config.STATIC_IMAGE_HOST}/${PICTURES}${file}`;

/** For customers who have invested. */
export const MAVELO_PRODUCTS = tiles([
  ['sa', onHost('sa_1.png')],
  ['mf', onHost('mf_1.png')],
  ['st', onHost('st_1.png')],
  ['re', onHost('re_1.png')],
  ['is', onHost('is.png')],
  ['gf', onHost('gf_1.png')],
  ['rw', onHost('rw_1.png')],
  ['ref', onHost('ref.png')],
  ['kafi_wealth', onHost('ka.png')],
]);

/** For customers who have not invested yet. */
export const MAVELO_PRODUCTS_NON_INVEST = tiles([
  ['sa', fromCDN(`${PICTURES}sa_2.png`)],
  ['st', fromCDN(`${PICTURES}st_2.png`)],
  ['kafi_wealth', fromCDN(`${PICTURES}ka_2.png`)],
  ['mf', fromCDN(`${PICTURES}mf_2.png`)],
  ['is', fromCDN(`${PICTURES}is_2.png`)],
]);
