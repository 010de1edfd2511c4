// In place of react-native-svg: the same names as elements of an SVG file.
export default 'svg';
export const Circle = 'circle';
export const ClipPath = 'clipPath';
export const Defs = 'defs';
export const Ellipse = 'ellipse';
export const G = 'g';
export const LinearGradient = 'linearGradient';
export const Path = 'path';
export const Rect = 'rect';
export const Stop = 'stop';
export const Svg = 'svg';
export const Text = 'text';
