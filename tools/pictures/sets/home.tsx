import type { ReactNode } from 'react';
import { Circle, G, Rect } from 'react-native-svg';
import { Badge } from '../../../src/assets/drawings/Badge';
import { Bank } from '../../../src/assets/drawings/Bank';
import { Banknote } from '../../../src/assets/drawings/Banknote';
import { Calendar } from '../../../src/assets/drawings/Calendar';
import { Chart } from '../../../src/assets/drawings/Chart';
import { Coin } from '../../../src/assets/drawings/Coin';
import { Gift } from '../../../src/assets/drawings/Gift';
import { Ground } from '../../../src/assets/drawings/Ground';
import { Lens } from '../../../src/assets/drawings/Lens';
import { Padlock } from '../../../src/assets/drawings/Padlock';
import { look, palette } from '../../../src/assets/drawings/palette';
import { Person } from '../../../src/assets/drawings/Person';
import { Phone } from '../../../src/assets/drawings/Phone';
import { Pie } from '../../../src/assets/drawings/Pie';
import { Piggy } from '../../../src/assets/drawings/Piggy';
import { Shield } from '../../../src/assets/drawings/Shield';
import { Sparkle } from '../../../src/assets/drawings/Sparkle';
import { Word } from '../../../src/assets/drawings/Word';
import { Wallet } from '../../../src/assets/drawings/Wallet';
import { say } from '../form';
import type { PictureFile } from '../picture';
import { cover, Line, loose, STATIC, Step, tile } from '../parts';

/** A narrow phone shows it without 30 points at either end. */
const BANNER: [number, number] = [343, 116];
const WIDE: [number, number] = [390, 219];
const WELCOME: [number, number] = [390, 320];

const welcomeGround = (
  <>
    <Rect x={45} y={20} width={300} height={290} rx={145} fill={palette.mist} />
    <Sparkle x={318} y={40} size={30} />
    <Sparkle x={44} y={70} size={18} tint={palette.sky} />
    <Sparkle x={330} y={232} size={16} tint={palette.amber} />
  </>
);

const welcome = [
  <>
    {welcomeGround}
    <Piggy x={95} y={104} size={200} />
    <Coin x={152} y={46} size={70} />
    <Coin x={262} y={92} size={40} />
    <Coin x={74} y={116} size={34} />
  </>,
  <>
    {welcomeGround}
    <Phone x={90} y={44} size={244} screen="empty" />
    <Chart x={167} y={104} size={88} />
    <Pie x={64} y={150} size={78} />
    <Coin x={270} y={176} size={56} />
  </>,
  <>
    {welcomeGround}
    <Shield x={105} y={62} size={180} />
    <Bank x={52} y={196} size={92} />
    <Padlock x={252} y={190} size={80} />
  </>,
];

const banner = (
  name: string,
  [first, second]: [string, string],
  tone: 'blue' | 'rose' | 'green',
  art: ReactNode,
) =>
  cover(
    `banners/${name}.png`,
    BANNER,
    tone,
    <>
      <Line x={40} y={52} size={21} bold color={palette.white}>
        {first}
      </Line>
      <Line x={40} y={76} size={13} color={palette.white}>
        {second}
      </Line>
      {art}
    </>,
  );

/** The picture of a campaign's card. */
const wide = (name: string, ground: string, art: ReactNode) =>
  loose(
    `banners/${name}.png`,
    [375, 150],
    <>
      <Rect width={375} height={150} fill={ground} />
      <Circle cx={30} cy={20} r={54} fill={palette.white} opacity={look.isGold ? 0.06 : 0.4} />
      <Circle cx={344} cy={130} r={66} fill={palette.white} opacity={look.isGold ? 0.06 : 0.4} />
      <Sparkle x={40} y={30} size={14} tint={palette.sky} />
      <Sparkle x={326} y={24} size={18} />
      {art}
    </>,
  );

const partnerLogo = (path: string, name: string, colour: string, size = 18): PictureFile => ({
  path,
  width: 100,
  height: 44,
  drawing: <Word text={name} x={50} y={22 - size / 2} size={size} centered color={colour} />,
});

export const pictures: PictureFile[] = [
  ...welcome.map((drawing, index) => loose(`welcome/wc_${index + 1}.png`, WELCOME, drawing)),

  banner(
    'group_saving',
    [say('Tích luỹ nhóm', 'Save together'), say('Bạn bè cùng một mục tiêu', 'With friends, for one goal')],
    'blue',
    <>
      <Person x={214} y={46} size={70} who="lan" clothes="sun" />
      <Person x={258} y={46} size={70} clothes="green" />
      <Coin x={252} y={10} size={32} />
    </>,
  ),
  banner(
    'invite_friends',
    [say('Mời bạn bè', 'Invite friends'), say('Cả hai cùng nhận thưởng', 'You both get a reward')],
    'rose',
    <>
      <Person x={190} y={38} size={78} who="lan" clothes="sun" />
      <Person x={240} y={38} size={78} />
      <Gift x={233} y={4} size={36} paper="red" />
    </>,
  ),
  banner(
    'first_stock',
    [
      say('Cổ phiếu đầu tiên', 'Your first stock'),
      say('Chỉ cần vài chục nghìn đồng', 'A small amount is enough'),
    ],
    'green',
    <Chart x={258} y={22} size={68} />,
  ),
  cover(
    'banners/three_steps.png',
    BANNER,
    'blue',
    <>
      <Rect x={81} y={45} width={180} height={2} fill={palette.white} opacity={0.4} />
      {[say('Chọn kỳ hạn', 'Choose a term'), say('Chuyển khoản', 'Transfer'), say('Ký hợp đồng', 'Sign')].map(
        (step, index) => (
          <G key={step}>
            <Step x={81 + 90 * index} y={46} number={index + 1} />
            <Line x={81 + 90 * index} y={84} size={11} middle color={palette.white}>
              {step}
            </Line>
          </G>
        ),
      )}
    </>,
  ),
  cover(
    'banners/virtual_account.png',
    WIDE,
    'sky',
    <>
      <Phone x={86} y={28} size={170} />
      <Bank x={214} y={78} size={98} />
      <Coin x={196} y={40} size={36} />
    </>,
  ),
  tile(
    'banners/ads_term_saving.png',
    palette.mist,
    <>
      <Calendar x={17} y={16} size={56} />
      <Coin x={52} y={50} size={32} />
    </>,
  ),
  tile(
    'banners/ads_monthly_habit.png',
    palette.blush,
    <>
      <Piggy x={16} y={24} size={64} skin="rose" />
      <Coin x={34} y={11} size={26} />
    </>,
  ),

  wide(
    'ads_term_saving_wide',
    palette.mist,
    <>
      <Calendar x={62} y={34} size={82} />
      <Coin x={124} y={76} size={44} />
      <Chart x={206} y={28} size={100} />
    </>,
  ),
  wide(
    'ads_monthly_habit_wide',
    palette.blush,
    <>
      <Coin x={56} y={84} size={38} />
      <Coin x={74} y={56} size={30} />
      <Piggy x={132} y={38} size={104} skin="rose" />
      <Coin x={172} y={14} size={34} />
      <Calendar x={266} y={58} size={62} />
    </>,
  ),

  cover(
    'home-saving-screen/cover_home_saving.png',
    WIDE,
    'blue',
    <>
      {/* A total stands at the left, and tabs lie below. */}
      <Piggy x={246} y={48} size={78} skin="rose" />
      <Coin x={230} y={42} size={26} />
      <Coin x={322} y={36} size={20} />
    </>,
  ),
  cover(
    'home-saving-screen/cover_home_saving_premium.png',
    WIDE,
    'diamond',
    <>
      <Coin x={286} y={60} size={64} />
      <Coin x={322} y={126} size={32} />
      <Coin x={256} y={120} size={24} />
    </>,
  ),
  cover(
    'home-saving-screen/saving_pending_transaction_banner.png',
    [390, 118],
    'sun',
    <Coin x={318} y={26} size={52} />,
  ),
  partnerLogo(`${STATIC}/home-saving-screen/logo-bidv.png`, 'BIDV', '#006B68'),
  partnerLogo(`${STATIC}/home-saving-screen/logo-acbc.png`, 'ACBC', '#1A56A8'),
  partnerLogo(`${STATIC}/home-saving-screen/logo-pvi.png`, 'PVI', '#0B8A5F'),
  partnerLogo(`${STATIC}/home-saving-screen/logo-mavelo.png`, 'mavelo', palette.blue, 15),
  partnerLogo(`${STATIC}/home-saving-screen/logo-kafi.png`, 'kafi', '#12805C'),
  partnerLogo('backend/static/mf-partner/dc/logo.png', 'DC', palette.ink),
  ...['K-7', 'K-90'].map((name, index) =>
    loose(
      `home-saving-screen/${name}.png`,
      [192, 120],
      <>
        <Rect x={0} y={0} width={192} height={120} rx={24} fill={palette.mint} />
        {index ? <Calendar x={48} y={16} size={80} /> : <Banknote x={46} y={10} size={88} />}
        <Coin x={104} y={58} size={44} />
      </>,
    ),
  ),
  cover('savings/header_background.png', [390, 110], 'blue'),
  cover(
    'savings/challenge.png',
    [342, 171],
    'pale',
    <>
      <Lens x={120} y={34} size={100} />
      <Coin x={142} y={56} size={42} />
    </>,
  ),
  cover(
    'home/lending/product_intro_banner.png',
    [342, 155],
    'green',
    <>
      <Wallet x={120} y={30} size={94} />
      <Coin x={200} y={82} size={44} />
    </>,
  ),
  cover(
    'mavelo-info/update_pin.png',
    [390, 228],
    'pale',
    <>
      <Padlock x={138} y={46} size={116} />
      <Badge sign="check" x={218} y={118} size={52} />
    </>,
  ),
  loose(
    'portfolio/welcome.png',
    [160, 160],
    <>
      <Ground />
      <Chart x={34} y={38} size={92} />
    </>,
  ),
];
