/** The few colours of every picture. */
const colours = {
  blue: '#0055FF',
  deepBlue: '#003FC2',
  sky: '#99BBFF',
  mist: '#E5EEFF',
  sun: '#FFC24B',
  amber: '#F29A00',
  green: '#00B47E',
  deepGreen: '#008F64',
  rose: '#FF8FB4',
  deepRose: '#E8628F',
  blush: '#FFE9F0',
  mint: '#E3F7F0',
  cream: '#FFF3DC',
  red: '#E60A32',
  deepRed: '#B80527',
  orange: '#FF6100',
  ink: '#1B2B4D',
  text: '#1B2B4D',
  screen: '#FFFFFF',
  black: '#1A1A1A',
  white: '#FFFFFF',
};

export type Paint = keyof typeof colours;

/** What the premium look, gold on near-black, paints otherwise. */
const golden: Partial<Record<Paint, string>> = {
  blue: '#E3B97A',
  deepBlue: '#B07F43',
  sky: '#F6DDB8',
  mist: '#2E2820',
  rose: '#D9A27C',
  deepRose: '#A86C48',
  blush: '#2E2820',
  mint: '#2E2820',
  cream: '#2E2820',
  ink: '#8A6537',
  text: '#E9E9E9',
  screen: '#181512',
  black: '#E9E9E9',
  white: '#FFF9EF',
};

/** The colours of the look that is on. Like the theme's table it is read while drawing. */
export const palette = { ...colours };

export const look = { isGold: false };

/** Paints every picture in gold, or in the colours of the default look. */
export const gild = (isGold: boolean) => {
  look.isGold = isGold;
  Object.assign(palette, colours, isGold && golden);
};

/** The colour of a paint; a colour of its own, such as another company's, stays as it is. */
export const colourOf = (paint: Paint | `#${string}`) => (paint in palette ? palette[paint as Paint] : paint);
