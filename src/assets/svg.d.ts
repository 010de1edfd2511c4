import 'react-native-svg';

// The line icons' source hands a class name to the drawing.
declare module 'react-native-svg' {
  interface SvgProps {
    className?: string;
  }
}
