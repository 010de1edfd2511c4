import { G } from 'react-native-svg';
import { IdCard } from '../../../src/assets/drawings/IdCard';
import { Mark } from '../../../src/assets/drawings/Mark';
import { palette } from '../../../src/assets/drawings/palette';
import { Word } from '../../../src/assets/drawings/Word';
import type { PictureFile } from '../picture';
import { Line } from '../parts';

const CONTRACT = [
  ['Điều 1. Dịch vụ', 'Mavelo giúp khách hàng tích luỹ và đầu tư qua ứng dụng trên điện thoại.'],
  [
    'Điều 2. Tiền của khách hàng',
    'Tiền tích luỹ luôn thuộc về khách hàng và được ghi nhận theo từng giao dịch.',
  ],
  ['Điều 3. Lãi suất', 'Lãi suất của mỗi sản phẩm được công bố trước khi khách hàng xác nhận giao dịch.'],
  ['Điều 4. Rút tiền', 'Khách hàng rút tiền về tài khoản ngân hàng đứng tên mình vào bất cứ lúc nào.'],
  ['Điều 5. Bảo mật', 'Mã PIN và mã xác thực là của riêng khách hàng. Mavelo không bao giờ hỏi các mã này.'],
  ['Điều 6. Hiệu lực', 'Hợp đồng có hiệu lực từ lúc khách hàng xác nhận bằng mã gửi đến điện thoại.'],
];

const contract = (
  <>
    <Mark x={56} y={48} size={36} />
    <Word text="mavelo" x={100} y={57} size={19} />
    <Line x={298} y={142} size={22} bold middle>
      HỢP ĐỒNG DỊCH VỤ TÍCH LUỸ
    </Line>
    {CONTRACT.map(([title, text], index) => (
      <G key={title}>
        <Line x={56} y={196 + index * 62} size={14} bold>
          {title}
        </Line>
        <Line x={56} y={218 + index * 62} size={12}>
          {text}
        </Line>
      </G>
    ))}
    <Line x={56} y={620} size={12} bold>
      Đại diện Mavelo
    </Line>
    <Line x={380} y={620} size={12} bold>
      Khách hàng
    </Line>
  </>
);

/** The papers of the seeded customers. */
export const pictures: PictureFile[] = [
  { path: 'backend/static/documents/service-contract.pdf', width: 595, height: 842, drawing: contract },
  ...['front', 'back'].map((side) => ({
    path: `backend/static/kyc/${side}.jpg`,
    width: 320,
    height: 204,
    drawing: <IdCard y={-58} size={320} paper={side === 'front' ? palette.mist : palette.white} />,
  })),
];
