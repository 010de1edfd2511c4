// Provinces and cities with the statistics office's codes.
const CENTRAL = ['01', '31', '48', '79', '92'];

/**
 * The five central cities come first, the provinces after them by alphabet without regard to
 * accents; `cities` keeps this order. Codes are strings because of leading zeros, as in "01", and
 * `districtsOf` compares them strictly.
 */
const names: [code: string, name: string][] = [
  ['79', 'Hồ Chí Minh'],
  ['01', 'Hà Nội'],
  ['48', 'Đà Nẵng'],
  ['31', 'Hải Phòng'],
  ['92', 'Cần Thơ'],
  ['89', 'An Giang'],
  ['77', 'Bà Rịa - Vũng Tàu'],
  ['24', 'Bắc Giang'],
  ['06', 'Bắc Kạn'],
  ['95', 'Bạc Liêu'],
  ['27', 'Bắc Ninh'],
  ['83', 'Bến Tre'],
  ['52', 'Bình Định'],
  ['74', 'Bình Dương'],
  ['70', 'Bình Phước'],
  ['60', 'Bình Thuận'],
  ['96', 'Cà Mau'],
  ['04', 'Cao Bằng'],
  ['66', 'Đắk Lắk'],
  ['67', 'Đắk Nông'],
  ['11', 'Điện Biên'],
  ['75', 'Đồng Nai'],
  ['87', 'Đồng Tháp'],
  ['64', 'Gia Lai'],
  ['02', 'Hà Giang'],
  ['35', 'Hà Nam'],
  ['42', 'Hà Tĩnh'],
  ['30', 'Hải Dương'],
  ['93', 'Hậu Giang'],
  ['17', 'Hòa Bình'],
  ['33', 'Hưng Yên'],
  ['56', 'Khánh Hòa'],
  ['91', 'Kiên Giang'],
  ['62', 'Kon Tum'],
  ['12', 'Lai Châu'],
  ['68', 'Lâm Đồng'],
  ['20', 'Lạng Sơn'],
  ['10', 'Lào Cai'],
  ['80', 'Long An'],
  ['36', 'Nam Định'],
  ['40', 'Nghệ An'],
  ['37', 'Ninh Bình'],
  ['58', 'Ninh Thuận'],
  ['25', 'Phú Thọ'],
  ['54', 'Phú Yên'],
  ['44', 'Quảng Bình'],
  ['49', 'Quảng Nam'],
  ['51', 'Quảng Ngãi'],
  ['22', 'Quảng Ninh'],
  ['45', 'Quảng Trị'],
  ['94', 'Sóc Trăng'],
  ['14', 'Sơn La'],
  ['72', 'Tây Ninh'],
  ['34', 'Thái Bình'],
  ['19', 'Thái Nguyên'],
  ['38', 'Thanh Hóa'],
  ['46', 'Thừa Thiên Huế'],
  ['82', 'Tiền Giang'],
  ['84', 'Trà Vinh'],
  ['08', 'Tuyên Quang'],
  ['86', 'Vĩnh Long'],
  ['26', 'Vĩnh Phúc'],
  ['15', 'Yên Bái'],
];

/**
 * NFD splits letters from their accents, which are then removed. Đ has no such split and is
 * replaced by hand, or it would end up as a hyphen. A run of other characters becomes one hyphen:
 * "Bà Rịa - Vũng Tàu" gives "ba-ria-vung-tau".
 */
export const slugOf = (name: string) =>
  name
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replaceAll('Đ', 'D')
    .replaceAll('đ', 'd')
    .toLowerCase()
    .replace(/[^a-z]+/g, '-');

/**
 * Code 79 is in `CENTRAL` and becomes "Thành phố Hồ Chí Minh" of type `thanh-pho`; 89 is not and
 * becomes "Tỉnh An Giang" of type `tinh`.
 */
export const cities = names.map(([code, name]) => {
  const central = CENTRAL.includes(code);
  return {
    code,
    name,
    slug: slugOf(name),
    type: central ? 'thanh-pho' : 'tinh',
    name_with_type: `${central ? 'Thành phố' : 'Tỉnh'} ${name}`,
  };
});
