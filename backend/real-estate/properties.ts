// The buildings whose shares customers hold. All amounts are those of one share.
import type { Context } from '../frame/context.ts';
import { address } from '../frame/links.ts';
import type { Language } from '../notifications/notify.ts';

export interface Property {
  id: string;
  name: Record<Language, string>;
  /** "shophouse", "apartment" or another kind. */
  kind: string;
  info: { area?: string; bedroom?: number };
  locality: string;
  about: readonly [vietnamese: string, english: string];
  price: number;
  shares: number;
  /** The company has fixed the price: from then on shares are traded between customers. */
  isTraded: boolean;
  /** What holders are promised for a year, as a fraction. */
  profit: number;
  /** The management's part of the price for a year, as a fraction. */
  fee: number;
  /** When how much of the price is paid: months after the sale began. */
  plan: readonly (readonly [month: number, part: number])[];
}

const HALF_YEARLY = [
  [0, 0.3],
  [6, 0.2],
  [12, 0.2],
  [18, 0.3],
] as const;

export const PROPERTIES: readonly Property[] = [
  {
    id: 'property-vuon-sen',
    name: { vi: 'Căn hộ Vườn Sen', en: 'Vườn Sen Apartment' },
    kind: 'apartment',
    info: { bedroom: 2 },
    locality: 'TP. Thủ Đức',
    about: [
      'Căn hộ hai phòng ngủ nhìn ra hồ sen, cách ga metro mười phút đi bộ, đang có người thuê.',
      'A flat with two bedrooms above a lotus pond, ten minutes on foot from the metro, and let.',
    ],
    price: 12_000_000,
    shares: 400,
    isTraded: true,
    profit: 0.085,
    fee: 0.01,
    plan: HALF_YEARLY,
  },
  {
    id: 'property-ben-gio',
    name: { vi: 'Shophouse Bến Gió', en: 'Bến Gió Shophouse' },
    kind: 'shophouse',
    info: { area: '120 m²' },
    locality: 'TP. Hạ Long',
    about: [
      'Nhà phố thương mại ba tầng bên bến du thuyền, tầng trệt đã có hợp đồng thuê năm năm.',
      'A shophouse of three floors by the marina; the ground floor is let for five years.',
    ],
    price: 15_000_000,
    shares: 600,
    isTraded: true,
    profit: 0.1,
    fee: 0.015,
    plan: HALF_YEARLY,
  },
  {
    id: 'property-doi-thong',
    name: { vi: 'Căn hộ Đồi Thông', en: 'Đồi Thông Apartment' },
    kind: 'apartment',
    info: { bedroom: 3 },
    locality: 'TP. Đà Lạt',
    about: [
      'Căn hộ ba phòng ngủ giữa rừng thông, cho khách du lịch thuê quanh năm.',
      'A flat with three bedrooms among pines, let to visitors all year round.',
    ],
    price: 10_000_000,
    shares: 300,
    isTraded: true,
    profit: 0.08,
    fee: 0.01,
    plan: [[0, 1]],
  },
  {
    id: 'property-song-xanh',
    name: { vi: 'Biệt thự Sông Xanh', en: 'Sông Xanh Villa' },
    kind: 'villa',
    info: {},
    locality: 'TP. Hội An',
    about: [
      'Biệt thự vườn bên sông, đang hoàn thiện nội thất.',
      'A villa with a garden by the river; its rooms are being finished.',
    ],
    price: 20_000_000,
    shares: 300,
    isTraded: false,
    profit: 0.09,
    fee: 0.01,
    plan: HALF_YEARLY,
  },
];

export const propertyOf = ({ propertyId }: { propertyId: string }) =>
  PROPERTIES.find(({ id }) => id === propertyId)!;

const pictureOf = ({ id }: Property) =>
  `/static/mavelo-apps-v2/real-estate/${id.replace('property-', '')}.png`;

export const toOfferProperty = (property: Property, language: Language) => ({
  id: property.id,
  name: property.name[language],
  featured_image: pictureOf(property),
  developer: null,
});

export const toProperty = (property: Property, context: Pick<Context, 'origin' | 'language'>) => ({
  id: property.id,
  name: property.name[context.language],
  featured_image: address(pictureOf(property), context) ?? null,
  property_class: property.kind,
  apartment_info: property.info,
  address: { locality: property.locality },
});

export const pagePictureOf = (property: Property) =>
  `real-estate/${property.id.replace('property-', '')}.png`;
