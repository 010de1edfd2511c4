// What is listed: facts that no session changes. Prices and figures about these companies are made up.
import type { Language } from '../../notifications/notify.ts';

export const INDUSTRIES = {
  banks: { vi: 'Ngân hàng', en: 'Banks' },
  realEstate: { vi: 'Bất động sản', en: 'Real estate' },
  technology: { vi: 'Công nghệ', en: 'Technology' },
  retail: { vi: 'Bán lẻ', en: 'Retail' },
  consumer: { vi: 'Hàng tiêu dùng', en: 'Consumer goods' },
  materials: { vi: 'Nguyên vật liệu', en: 'Materials' },
  energy: { vi: 'Năng lượng', en: 'Energy' },
  transport: { vi: 'Vận tải', en: 'Transport' },
  finance: { vi: 'Bảo hiểm và y tế', en: 'Insurance and health' },
  funds: { vi: 'Quỹ hoán đổi danh mục', en: 'Exchange-traded funds' },
};
export type Industry = keyof typeof INDUSTRIES;

export interface Stock {
  id: string;
  code: string;
  name: Record<Language, string>;
  /** Where this server keeps its picture. */
  logo: string;
  exchange: 'HOSE' | 'HNX';
  industry: Industry;
  /** Around which its price moves, in dong. */
  usualPrice: number;
  /** In millions. */
  shares: number;
  /** In the index of the thirty largest. */
  isLarge: boolean;
  /** Whether the app's customers may buy it. */
  isOnSale: boolean;
}

/** Most companies have one name in both languages. */
type Name = string | Stock['name'];

const listed = (
  industry: Industry,
  rows: [code: string, name: Name, usualPrice: number, shares: number][],
  more: Partial<Stock> = {},
): Stock[] =>
  rows.map(([code, name, usualPrice, shares]) => ({
    id: `stock-${code.toLowerCase()}`,
    code,
    name: typeof name === 'string' ? { vi: name, en: name } : name,
    logo: `/static/mavelo_b2c/stock/stock_round_logos/${code.toLowerCase()}.png`,
    exchange: 'HOSE',
    industry,
    usualPrice,
    shares,
    isLarge: true,
    isOnSale: true,
    ...more,
  }));

export const stocks: readonly Stock[] = [
  ...listed('banks', [
    ['VCB', 'Vietcombank', 62_000, 8356],
    ['BID', 'BIDV', 39_500, 7021],
    ['CTG', 'VietinBank', 42_000, 5370],
    ['TCB', 'Techcombank', 34_500, 7065],
    ['VPB', 'VPBank', 27_500, 7934],
    ['MBB', 'MBBank', 25_800, 6102],
    ['STB', 'Sacombank', 48_000, 1885],
    ['HDB', 'HDBank', 26_500, 3495],
    ['VIB', { vi: 'Ngân hàng Quốc tế', en: 'Vietnam International Bank' }, 19_600, 2979],
    ['TPB', 'TPBank', 17_200, 2642],
    ['SHB', { vi: 'Ngân hàng Sài Gòn – Hà Nội', en: 'Saigon – Hanoi Bank' }, 14_900, 4066],
    ['LPB', 'LPBank', 43_500, 2987],
    ['SSB', 'SeABank', 18_600, 2845],
  ]),
  ...listed('realEstate', [
    ['VIC', { vi: 'Tập đoàn Vingroup', en: 'Vingroup' }, 118_000, 3824],
    ['VHM', 'Vinhomes', 92_000, 4107],
    ['VRE', 'Vincom Retail', 29_500, 2272],
    ['BCM', 'Becamex IDC', 66_000, 1035],
  ]),
  ...listed('realEstate', [['KDH', { vi: 'Nhà Khang Điền', en: 'Khang Dien House' }, 33_500, 1011]], {
    isLarge: false,
  }),
  ...listed('technology', [['FPT', { vi: 'Tập đoàn FPT', en: 'FPT Corporation' }, 104_000, 1703]]),
  ...listed('technology', [['CMG', { vi: 'Tập đoàn CMC', en: 'CMC Corporation' }, 38_400, 211]], {
    isLarge: false,
  }),
  ...listed('retail', [['MWG', { vi: 'Thế Giới Di Động', en: 'Mobile World' }, 74_500, 1478]]),
  ...listed(
    'retail',
    [
      ['PNJ', { vi: 'Vàng bạc Đá quý Phú Nhuận', en: 'Phu Nhuan Jewelry' }, 86_000, 338],
      ['FRT', 'FPT Retail', 142_000, 136],
    ],
    { isLarge: false },
  ),
  ...listed('consumer', [
    ['VNM', 'Vinamilk', 61_500, 2090],
    ['MSN', { vi: 'Tập đoàn Masan', en: 'Masan Group' }, 78_000, 1438],
    ['SAB', 'Sabeco', 47_500, 1283],
  ]),
  ...listed('materials', [
    ['HPG', { vi: 'Tập đoàn Hòa Phát', en: 'Hoa Phat Group' }, 27_200, 7676],
    ['GVR', { vi: 'Cao su Việt Nam', en: 'Vietnam Rubber' }, 29_800, 4000],
    ['DGC', { vi: 'Hóa chất Đức Giang', en: 'Duc Giang Chemicals' }, 96_500, 380],
  ]),
  ...listed('materials', [['HSG', { vi: 'Tập đoàn Hoa Sen', en: 'Hoa Sen Group' }, 18_400, 621]], {
    isLarge: false,
  }),
  ...listed('energy', [
    ['GAS', 'PV GAS', 68_500, 2343],
    ['PLX', 'Petrolimex', 36_800, 1271],
    ['POW', 'PV Power', 14_200, 2342],
  ]),
  ...listed(
    'energy',
    [['PVS', { vi: 'Kỹ thuật Dầu khí Việt Nam', en: 'PetroVietnam Technical Services' }, 33_900, 478]],
    {
      exchange: 'HNX',
      isLarge: false,
      isOnSale: false,
    },
  ),
  ...listed('transport', [['VJC', 'Vietjet Air', 112_000, 592]]),
  ...listed('transport', [['HVN', 'Vietnam Airlines', 31_400, 2214]], { isLarge: false, isOnSale: false }),
  ...listed('finance', [['BVH', { vi: 'Bảo Việt', en: 'Bao Viet' }, 53_800, 742]]),
  ...listed('finance', [['DHG', { vi: 'Dược Hậu Giang', en: 'DHG Pharma' }, 102_500, 131]], {
    isLarge: false,
  }),
  ...listed('funds', [['E1VFVN30', { vi: 'Quỹ ETF VN30', en: 'VN30 ETF' }, 28_600, 310]], { isLarge: false }),
];

const byCode = new Map(stocks.map((stock) => [stock.code, stock]));

export const findStock = (code: string | null | undefined) => byCode.get(code ?? '');

const byId = new Map(stocks.map((stock) => [stock.id, stock]));

export const findStockById = (id: string | null | undefined) => byId.get(id ?? '');
