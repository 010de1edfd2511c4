import { useState } from 'react';
import { StyleSheet, View, type TextLayoutEvent } from 'react-native';
import Svg, { Defs, LinearGradient, Stop, Text as DrawnText } from 'react-native-svg';
import { getFontFamily, SupportedFontFamily } from '../atoms/fontFamily';
import { Text } from '../atoms/Text';
import { CLEAR } from '../constants/layout';
import { useGradient, type GradientTextProps } from './gradientTextProps';

export type { GradientTextProps } from './gradientTextProps';

type Line = TextLayoutEvent['nativeEvent']['lines'][number];

/** A text filled with a gradient: an unseen text gives the lines, which are drawn again in the gradient. */
export const GradientText = (props: GradientTextProps) => {
  const { colors, start, end, text } = useGradient(props);
  const { children, size = 14, ...others } = text;
  const [box, setBox] = useState({ width: 0, height: 0 });
  const [lines, setLines] = useState<readonly Line[]>([]);
  const fontFamily = getFontFamily({
    useFontFamily: SupportedFontFamily.NUNITO,
    ...others,
    italic: others.fontStyle === 'italic',
  });
  return (
    <View onLayout={({ nativeEvent }) => setBox(nativeEvent.layout)}>
      <Text
        {...others}
        size={size}
        style={{ opacity: CLEAR }}
        onTextLayout={({ nativeEvent }) => setLines(nativeEvent.lines)}
      >
        {children}
      </Text>
      <Svg style={StyleSheet.absoluteFill} pointerEvents="none">
        <Defs>
          <LinearGradient
            id="fill"
            gradientUnits="userSpaceOnUse"
            x1={start.x * box.width}
            y1={start.y * box.height}
            x2={end.x * box.width}
            y2={end.y * box.height}
          >
            {colors.map((color, index) => (
              <Stop key={index} offset={index / (colors.length - 1)} stopColor={color} />
            ))}
          </LinearGradient>
        </Defs>
        {lines.map((line, index) => (
          <DrawnText
            key={index}
            x={line.x}
            y={line.y + line.ascender}
            fill="url(#fill)"
            fontFamily={fontFamily}
            fontSize={size}
          >
            {line.text}
          </DrawnText>
        ))}
      </Svg>
    </View>
  );
};
