/** The few colours of every picture. */
export const palette = {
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
  red: '#E60A32',
  orange: '#FF6100',
  ink: '#1B2B4D',
  black: '#1A1A1A',
  white: '#FFFFFF',
};
