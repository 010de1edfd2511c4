import type { ReactNode } from 'react';
import { G, Rect } from 'react-native-svg';
import { Badge } from '../../../src/assets/drawings/Badge';
import { Bell } from '../../../src/assets/drawings/Bell';
import { Cog } from '../../../src/assets/drawings/Cog';
import { Coin } from '../../../src/assets/drawings/Coin';
import { Gift } from '../../../src/assets/drawings/Gift';
import { Lens } from '../../../src/assets/drawings/Lens';
import { look, palette } from '../../../src/assets/drawings/palette';
import { Person } from '../../../src/assets/drawings/Person';
import type { Place } from '../../../src/assets/drawings/place';
import { Shield } from '../../../src/assets/drawings/Shield';
import { say } from '../form';
import type { PictureFile } from '../picture';
import { cover, Handset, Line, loose, Step } from '../parts';

const SIZE: [number, number] = [300, 400];

const inShares = (quantity: string) => `${quantity} ${say('cp', 'shares')}`;

interface FieldProps {
  y: number;
  label: string;
  value: string;
  marked?: boolean;
}

const Field = ({ y, label, value, marked }: FieldProps) => (
  <G transform={`translate(4 ${y})`}>
    <Rect
      width={162}
      height={42}
      rx={9}
      fill={palette.mist}
      stroke={marked ? palette.amber : 'none'}
      strokeWidth={2}
    />
    <Line x={11} y={16} size={9} color={look.isGold ? palette.sky : '#5D7795'}>
      {label}
    </Line>
    <Line x={11} y={32} size={13} bold>
      {value}
    </Line>
  </G>
);

const Press = ({ y, children }: { y: number; children: string }) => (
  <G transform={`translate(4 ${y})`}>
    <Rect width={162} height={36} rx={18} fill={palette.blue} />
    <Line x={81} y={23} size={13} bold middle color={palette.white}>
      {children}
    </Line>
  </G>
);

const Title = ({ children }: { children: string }) => (
  <Line x={85} y={20} size={14} bold middle>
    {children}
  </Line>
);

const QrCode = ({ y }: { y: number }) => (
  <G transform={`translate(35 ${y})`}>
    <Rect width={100} height={100} rx={10} fill={palette.white} stroke={palette.sky} strokeWidth={2} />
    {Array.from({ length: 49 }, (_, cell) => {
      const [column, row] = [cell % 7, Math.floor(cell / 7)];
      const corner = (column < 2 || column > 4) && (row < 2 || (row > 4 && column < 2));
      return corner || (column * 5 + row * 3 + column * row) % 4 < 2 ? (
        <Rect
          key={cell}
          x={12 + column * 11}
          y={12 + row * 11}
          width={10}
          height={10}
          rx={2}
          fill={palette.ink}
        />
      ) : null;
    })}
  </G>
);

const account = (
  <>
    <Title>{say('Chuyển khoản', 'Transfer')}</Title>
    <Field y={38} label={say('Ngân hàng nhận', 'Receiving bank')} value="BIDV" />
    <Field y={88} label={say('Số tài khoản', 'Account number')} value="1201 0009 8765" marked />
    <Field y={138} label={say('Tên người nhận', 'Receiver')} value="MAVELO" />
    <Press y={270}>{say('Tiếp tục', 'Continue')}</Press>
  </>
);

const amount = (message: string) => (
  <>
    <Title>{say('Chuyển khoản', 'Transfer')}</Title>
    <Field y={38} label={say('Số tiền', 'Amount')} value="5,000,000 đ" marked />
    <Field y={88} label={say('Nội dung', 'Message')} value={message} marked />
    <Press y={270}>{say('Xác nhận', 'Confirm')}</Press>
  </>
);

const sent = (
  <>
    <Badge sign="check" x={45} y={52} size={80} />
    <Line x={85} y={162} size={14} bold middle>
      {say('Chuyển thành công', 'Money sent')}
    </Line>
  </>
);

const done = (
  <>
    {sent}
    <Line x={85} y={188} size={18} bold middle color={palette.green}>
      5,000,000 đ
    </Line>
    <Press y={270}>{say('Hoàn tất', 'Done')}</Press>
  </>
);

const qrSteps = [
  <>
    <Title>{say('Mã QR của bạn', 'Your QR code')}</Title>
    <QrCode y={48} />
    <Press y={270}>{say('Lưu mã QR', 'Save the QR code')}</Press>
  </>,
  <>
    <Title>{say('Ứng dụng ngân hàng', 'Your bank’s app')}</Title>
    <Rect
      x={20}
      y={38}
      width={130}
      height={130}
      rx={14}
      stroke={palette.amber}
      strokeWidth={4}
      strokeDasharray="26 16"
    />
    <QrCode y={53} />
    <Press y={270}>{say('Chọn ảnh mã QR', 'Choose the picture')}</Press>
  </>,
  amount('MAVELO 84912'),
];

const step = (path: string, number: number, screen: ReactNode, dark = false) =>
  loose(
    `${path}.png`,
    SIZE,
    <>
      <Coin x={8} y={250} size={40} />
      <Coin x={254} y={70} size={30} />
      <Handset x={55} y={10} dark={dark}>
        {screen}
      </Handset>
      {number > 0 && <Step x={58} y={32} number={number} />}
    </>,
  );

const page = (name: string, ...drawn: [number, ReactNode, boolean?]) =>
  step(`bank-instructions/${name}`, ...drawn);

const atRodizo = say('Rodizo thường', 'Rodizo standard');

/** How the money of the own stock account moves to the partner, and how its shares do. */
const conversions = [
  [
    'buy_power',
    [
      <>
        <Title>{say('Chuyển tài sản', 'Move assets')}</Title>
        <Field
          y={38}
          label={say('Chuyển', 'Move')}
          value={say('Toàn bộ sức mua', 'All buying power')}
          marked
        />
        <Field y={88} label={say('Tài khoản nhận', 'Receiving account')} value={atRodizo} marked />
        <Press y={270}>{say('Tiếp tục', 'Continue')}</Press>
      </>,
      <>
        <Title>{say('Xác nhận', 'Confirm')}</Title>
        <Field y={38} label={say('Số tiền nhận được', 'You receive')} value="5,000,000 đ" />
        <Field y={88} label={say('Mã PIN', 'PIN')} value="•  •  •  •  •  •" marked />
        <Press y={270}>{say('Xác nhận', 'Confirm')}</Press>
      </>,
      done,
    ],
  ],
  [
    'stock',
    [
      <>
        <Title>{say('Chọn cổ phiếu', 'Choose shares')}</Title>
        <Field y={38} label="FPT" value={inShares('12.50')} marked />
        <Field y={88} label="HPG" value={inShares('40.00')} />
        <Field y={138} label="VNM" value={inShares('8.25')} />
      </>,
      <>
        <Title>{say('Bán tại Mavelo', 'Sell at Mavelo')}</Title>
        <Field y={38} label={say('Số lượng bán', 'Shares to sell')} value={inShares('12.50')} />
        <Field y={88} label={say('Tổng tiền chuyển', 'Transfer')} value="1,248,750 đ" marked />
        <Press y={270}>{say('Xác nhận', 'Confirm')}</Press>
      </>,
      <>
        <Title>{say('Mua tại Rodizo', 'Buy at Rodizo')}</Title>
        <Field y={38} label={say('Mã cổ phiếu', 'Stock')} value="FPT" />
        <Field y={88} label={say('Số lượng', 'Shares')} value="12" marked />
        <Field y={138} label={say('Giá đặt', 'Price')} value="99.97" marked />
        <Press y={270}>{say('Đặt lệnh mua', 'Place the order')}</Press>
      </>,
    ],
  ],
] as const;

/** How money leaves an account at the partner, in the partner's own app. */
const withdrawal = [
  <>
    <Title>Rodizo</Title>
    <Field y={38} label={say('Tên đăng nhập', 'User name')} value="088C234510" marked />
    <Field y={88} label={say('Mật khẩu', 'Password')} value="•  •  •  •  •  •" marked />
    <Press y={270}>{say('Đăng nhập', 'Log in')}</Press>
  </>,
  <>
    <Title>{say('Rút tiền', 'Withdraw')}</Title>
    <Field y={38} label={say('Từ tiểu khoản', 'From sub-account')} value={atRodizo} />
    <Field y={88} label={say('Ngân hàng nhận', 'Receiving bank')} value="Vietcombank" marked />
    <Field y={138} label={say('Số tiền', 'Amount')} value="5,000,000 đ" marked />
    <Press y={270}>{say('Tiếp tục', 'Continue')}</Press>
  </>,
  <>
    <Title>{say('Xác nhận', 'Confirm')}</Title>
    <Field y={38} label={say('Mã xác thực', 'Code')} value="4  0  8  2  1  5" marked />
    <Press y={270}>{say('Xác nhận', 'Confirm')}</Press>
  </>,
].flatMap((screen, index) =>
  ['', '-premium'].map((look) =>
    step(`stock/rodizo/rodizo_withdrawal_step_${index + 1}${look}`, index + 1, screen, !!look),
  ),
);

const transfer = (product: string, message: string) =>
  [account, amount(message), done].flatMap((screen, index) =>
    ['', '-premium'].map((look) =>
      page(`bank_transfer_instruction_${product}_${index + 1}${look}`, index + 1, screen, !!look),
    ),
  );

type Sign = (place: Place) => ReactNode;

const Allowed = (place: Place) => <Badge sign="check" {...place} />;
const Refused = (place: Place) => <Badge sign="cross" {...place} />;

interface SettingProps {
  y: number;
  sign: Sign;
  children: string;
  /** This is what to press. */
  marked?: boolean;
}

const Setting = ({ y, sign: Picture, children, marked }: SettingProps) => (
  <G transform={`translate(4 ${y})`}>
    <Rect
      width={162}
      height={38}
      rx={9}
      fill={palette.mist}
      stroke={marked ? palette.amber : 'none'}
      strokeWidth={2}
    />
    <Picture x={11} y={10} size={18} />
    <Line x={38} y={24} size={13} bold>
      {children}
    </Line>
  </G>
);

/** The phone's settings, where the contacts are opened to the app. */
const setting = (name: string, title: string, screen: ReactNode) =>
  loose(
    `referral/${name}.png`,
    [240, 240],
    <Handset x={25} y={8}>
      <Title>{title}</Title>
      {screen}
    </Handset>,
  );

const contacts = say('Danh bạ', 'Contacts');
const settings = [
  setting(
    'android-guide-1',
    'Mavelo',
    <>
      <Setting y={38} sign={Cog} marked>
        {say('Mở cài đặt', 'Open settings')}
      </Setting>
      <Setting y={84} sign={Bell}>
        {say('Thông báo', 'Notifications')}
      </Setting>
      <Setting y={130} sign={Shield}>
        {say('Quyền', 'Permissions')}
      </Setting>
    </>,
  ),
  setting(
    'android-guide-2',
    say('Quyền', 'Permissions'),
    <>
      <Setting y={38} sign={Lens}>
        {say('Máy ảnh', 'Camera')}
      </Setting>
      <Setting y={84} sign={Person} marked>
        {contacts}
      </Setting>
      <Setting y={130} sign={Bell}>
        {say('Thông báo', 'Notifications')}
      </Setting>
    </>,
  ),
  setting(
    'android-guide-3',
    contacts,
    <>
      <Setting y={38} sign={Allowed} marked>
        {say('Cho phép', 'Allow')}
      </Setting>
      <Setting y={84} sign={Refused}>
        {say('Không cho phép', 'Don’t allow')}
      </Setting>
    </>,
  ),
  setting(
    'iOS-guide',
    'Mavelo',
    <>
      <Setting y={38} sign={Person} marked>
        {contacts}
      </Setting>
      <Setting y={84} sign={Lens}>
        {say('Máy ảnh', 'Camera')}
      </Setting>
      <Setting y={130} sign={Bell}>
        {say('Thông báo', 'Notifications')}
      </Setting>
    </>,
  ),
];

/** How to pay in a bank's app and how to move assets, step by step, and how to open the contacts. */
export const pictures: PictureFile[] = [
  ...transfer('saving', 'MAVELO 84912'),
  ...transfer('stock', 'CK 84912'),
  ...qrSteps.map((screen, index) => page(`qr_${index + 1}`, index + 1, screen)),
  // It stands above the app's own button, whatever amount was sent.
  page('success', 0, <G transform="translate(0 44)">{sent}</G>),
  ...withdrawal,
  ...conversions.flatMap(([name, screens]) =>
    screens.map((screen, index) => step(`stock/rodizo/${name}_${index + 1}`, index + 1, screen)),
  ),
  cover(
    'stock/rodizo/promotion.png',
    [342, 110],
    'blue',
    <>
      <Line x={24} y={50} size={20} bold color={palette.white}>
        {say('Chuyển sang Rodizo', 'Move to Rodizo')}
      </Line>
      <Line x={24} y={74} size={13} color={palette.white}>
        {say('Nhận thêm ưu đãi từ Mavelo', 'With a gift from Mavelo')}
      </Line>
      <Gift x={244} y={20} size={76} />
    </>,
  ),
  ...settings,
];
