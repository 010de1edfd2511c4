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

const TERMS = [
  [
    'Điều 1. Phạm vi',
    'Khách hàng chuyển tiền hoặc cổ phiếu từ tài khoản Mavelo sang tài khoản của mình tại Rodizo.',
  ],
  [
    'Điều 2. Chuyển tiền',
    'Toàn bộ sức mua được chuyển trong một lần. Lệnh chuyển không thể huỷ sau khi xác nhận.',
  ],
  [
    'Điều 3. Chuyển cổ phiếu',
    'Toàn bộ cổ phiếu của một mã được bán theo giá thị trường, không thu phí giao dịch.',
  ],
  ['Điều 4. Thuế', 'Thuế bán cổ phiếu là 0.1% giá trị bán, trừ khi khách hàng chọn ưu đãi miễn thuế.'],
  [
    'Điều 5. Ưu đãi',
    'Mỗi khách hàng chọn một ưu đãi một lần. Quà tặng không quá 200,000 đ cho mỗi khách hàng.',
  ],
  ['Điều 6. Rủi ro', 'Giá mua lại tại Rodizo có thể cao hơn hoặc thấp hơn giá đã bán.'],
];

const Paper = ({ title, articles }: { title: string; articles: string[][] }) => (
  <>
    <Mark x={56} y={48} size={36} />
    <Word text="mavelo" x={100} y={57} size={19} />
    <Line x={298} y={142} size={22} bold middle>
      {title}
    </Line>
    {articles.map(([heading = '', text = ''], index) => (
      <G key={heading}>
        <Line x={56} y={196 + index * 62} size={14} bold>
          {heading}
        </Line>
        <Line x={56} y={218 + index * 62} size={12}>
          {text}
        </Line>
      </G>
    ))}
  </>
);

const contract = (
  <>
    <Paper title="HỢP ĐỒNG DỊCH VỤ TÍCH LUỸ" articles={CONTRACT} />
    <Line x={56} y={620} size={12} bold>
      Đại diện Mavelo
    </Line>
    <Line x={380} y={620} size={12} bold>
      Khách hàng
    </Line>
  </>
);

/** The papers of the seeded customers, and terms that everybody reads. */
export const pictures: PictureFile[] = [
  {
    path: 'backend/static/documents/conversion-terms.pdf',
    width: 595,
    height: 842,
    drawing: <Paper title="ĐIỀU KHOẢN CHUYỂN TÀI SẢN" articles={TERMS} />,
  },
  { path: 'backend/static/documents/service-contract.pdf', width: 595, height: 842, drawing: contract },
  ...['front', 'back'].map((side) => ({
    path: `backend/static/kyc/${side}.jpg`,
    width: 320,
    height: 204,
    drawing: <IdCard y={-58} size={320} paper={side === 'front' ? palette.mist : palette.white} />,
  })),
];
