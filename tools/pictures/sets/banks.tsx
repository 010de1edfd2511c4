import { Rect } from 'react-native-svg';
import { BankApps, BankKey, Banks, VietQRStatus, type Bank } from 'vietnam-qr-pay';
import { palette } from '../../../src/assets/drawings/palette';
import type { PictureFile } from '../picture';
import { Line, STATIC } from '../parts';

const COLOURS: Record<string, string> = {
  Vietcombank: '#00713D',
  Techcombank: '#D71921',
  'MB Bank': '#1B2E8C',
  BIDV: '#006B68',
  VietinBank: '#00599B',
  VPBank: '#00934D',
  ACB: '#1A56A8',
  Agribank: '#9E1B32',
  TPBank: '#6A2C91',
  Sacombank: '#1660A9',
  HDBank: '#C9252C',
  VIB: '#0B63B0',
  SHB: '#E2691B',
  MSB: '#D9541E',
  'OCB Bank': '#00804A',
};
/** For banks without an entry above. */
const OTHERS = ['#2457A6', '#0F7B6C', '#8A3FA0', '#B5502A', '#3C4A66', '#A83250'];
const RECEIVING = ['BIDV', 'VPBank', 'Vietcombank', 'Techcombank', 'ACB', 'MB Bank'];

const colourOf = ({ shortName, bin }: Bank) => COLOURS[shortName] ?? OTHERS[Number(bin) % OTHERS.length];
/** A size at which the text is as wide as it may be, and no higher than `limit`. */
const sizeFor = (text: string, width: number, limit: number) => Math.min(limit, width / (text.length * 0.66));

/** In two lines when they are too many for one: customers read them as small as a fingernail. */
const initialsOf = ({ shortName, code }: Bank) => {
  if (shortName.length < 6) return [shortName];
  const short = code.length > 5 ? code.replace(/BANK$/, '') : code;
  const half = Math.floor(short.length / 2);
  return short.length > 5 ? [short.slice(0, half), short.slice(half)] : [short];
};

const logo = (bank: Bank, premium: boolean): PictureFile => {
  const lines = initialsOf(bank);
  const size = Math.min(...lines.map((line) => sizeFor(line, 54, 22)));
  return {
    path: `${STATIC}/bank/${bank.shortName}${premium ? '-premium' : ''}.png`,
    width: 64,
    height: 64,
    drawing: (
      <>
        <Rect width={64} height={64} rx={14} fill={premium ? '#383838' : colourOf(bank)} />
        {lines.map((line, index) => (
          <Line
            key={line}
            x={32}
            y={32 + size * (0.36 + index - (lines.length - 1) / 2)}
            size={size}
            bold
            middle
            color={premium ? '#F4D6B2' : palette.white}
          >
            {line}
          </Line>
        ))}
      </>
    ),
  };
};

/** The name of a bank that receives transfers, twice as wide as high. */
const wordMark = (bank: Bank, premium: boolean): PictureFile => ({
  path: `${STATIC}/payment-bank-info/${bank.shortName}${premium ? '-premium' : ''}.png`,
  width: 120,
  height: 60,
  drawing: (
    <Line
      x={60}
      y={30 + sizeFor(bank.shortName, 112, 34) * 0.36}
      size={sizeFor(bank.shortName, 112, 34)}
      bold
      middle
      color={premium ? '#F4D6B2' : colourOf(bank)}
    >
      {bank.shortName}
    </Line>
  ),
});

const hasApp = ({ key, vietQRStatus }: Bank) =>
  vietQRStatus === VietQRStatus.TRANSFER_SUPPORTED && BankApps.some(({ bank }) => bank === key);

/** A bank's short name in its own colour: customers may have their account at any of them. */
export const pictures: PictureFile[] = [false, true].flatMap((premium) => [
  ...Banks.filter(({ key }) => key !== BankKey.MOMO).map((bank) => logo(bank, premium)),
  ...Banks.filter(hasApp)
    .filter(({ shortName }) => RECEIVING.includes(shortName))
    .map((bank) => wordMark(bank, premium)),
]);
