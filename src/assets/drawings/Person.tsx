/*
 * Draws one of four busts from shared body and face shapes plus a per-person record of skin and
 * hair. Paint order gives the depth: back hair, clothes, neck and its shadow, ears, face, front
 * hair, then the features. Only the clothes take their colour from the palette, so they change
 * with the look while skin and hair stay fixed.
 */
import { Circle, G, Path } from 'react-native-svg';
import { palette, type Paint } from './palette';
import { place, type Place } from './place';

/**
 * `back` is painted before the clothes and `front` after the face, both in `hair`. The face
 * outline is the same for every entry, about x 20.5 to 43.5, so a new `front` has to be drawn to
 * fit it.
 */
const HEADS = {
  minh: {
    skin: '#FFD2B3',
    hair: '#2A2D3E',
    back: '',
    front:
      'M19.6 24.5C16 12.5 22 4 32.5 4c4 0 6 1 7.5 2.3 5.5.8 8 7.2 4.4 18.2-1.3-1.5-1.9-4-2.1-7.5-6 .9-12.3-.4-16.8-3.5-1 3.5-3.4 6-3.9 11Z',
  },
  lan: {
    skin: '#FFDCC2',
    hair: '#4A2F2A',
    back: 'M17.5 22C17.5 10.5 23 4 32 4s14.5 6.5 14.5 18c0 8 2.5 12 2.5 17.5 0 4-3.5 6.5-8 6.5H23c-4.5 0-8-2.5-8-6.5C15 34 17.5 30 17.5 22Z',
    front: 'M20 25.5C18.5 13.5 24 7.5 32 7.5S45.5 13.5 44 25.5c-6-1.5-11-5.5-13-11.5-2.5 5.5-6 9.5-11 11.5Z',
  },
  hoa: {
    skin: '#F3BE97',
    hair: '#1F2233',
    back: 'M32-1a7 7 0 1 1 0 14 7 7 0 0 1 0-14Z',
    front:
      'M19.8 24.5C17.5 12.5 23 6 32 6s14.5 6.5 12.2 18.5c-1.7-5-4.7-9-8.2-11.2-4.5 3.5-11.2 5.2-16.2 11.2Z',
  },
  tam: {
    skin: '#F7CBA8',
    hair: '#C9CEDB',
    back: '',
    front:
      'M19.6 24c-2.8-6-1.6-12 2.4-14.5C24 5.5 30 4 34.5 5.5 41 5 46.5 11 44.4 24c-1.9-2-2.4-5-3-8-6 .5-12.4 0-18-1.5-1.4 3-3.3 5.5-3.8 9.5Z',
  },
};

/**
 * Derived from the table, so a new entry in HEADS becomes a valid `who` without another edit.
 */
export type Someone = keyof typeof HEADS;

interface PersonProps extends Place {
  who?: Someone;
  /**
   * A paint's name, not a colour: 'rose' gives #FF8FB4 in the default look and #D9A27C in gold.
   */
  clothes?: Paint;
}

/** Head and shoulders of one of four people: a man, a woman, a student and a grandfather. */
export const Person = ({ who = 'minh', clothes = 'blue', ...box }: PersonProps) => {
  const { skin, hair, back, front } = HEADS[who];
  return (
    <G transform={place(box)}>
      {back && <Path d={back} fill={hair} />}
      <Path
        d="M5 63c0-14.5 10-22 27-22s27 7.5 27 22a1 1 0 0 1-1 1H6a1 1 0 0 1-1-1Z"
        fill={palette[clothes]}
      />
      <Path d="M25.5 32h13v9.5a6.5 6.5 0 0 1-13 0V32Z" fill={skin} />
      <Path d="M25.5 36c4 3.6 9 3.6 13 0v3c-4 3.4-9 3.4-13 0v-3Z" fill="#B5603C" opacity={0.3} />
      <Path d="M20.3 21.5a2.9 2.9 0 1 0 .9 6M43.7 21.5a2.9 2.9 0 1 1-.9 6" fill={skin} />
      <Path
        d="M20.5 20.5C20.5 12 25 8 32 8s11.5 4 11.5 12.5v4c0 8-5 12.8-11.5 12.8s-11.5-4.8-11.5-12.8v-4Z"
        fill={skin}
      />
      <Path d={front} fill={hair} />
      <G fill="#2A2D3E">
        <Circle cx={27.3} cy={24} r={1.5} />
        <Circle cx={36.7} cy={24} r={1.5} />
      </G>
      <G fill="#F0764F" opacity={0.35}>
        <Circle cx={24.8} cy={28.3} r={2.1} />
        <Circle cx={39.2} cy={28.3} r={2.1} />
      </G>
      <Path
        d="M28 29.8c2.3 2.7 5.7 2.7 8 0"
        stroke="#A8452F"
        strokeWidth={1.7}
        strokeLinecap="round"
        fill="none"
      />
      {who === 'tam' && (
        <Path
          d="M23.3 24a4 4 0 1 0 8 0 4 4 0 0 0-8 0ZM32.7 24a4 4 0 1 0 8 0 4 4 0 0 0-8 0ZM31.3 23.5h1.4"
          stroke="#5B6270"
          strokeWidth={1.2}
          fill="none"
        />
      )}
    </G>
  );
};
