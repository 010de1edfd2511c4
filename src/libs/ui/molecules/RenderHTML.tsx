import type { ReactNode } from 'react';
import { Text as PlainText, type TextStyle } from 'react-native';

export interface RenderHTMLProps {
  source: { html: string };
  /** The width that pictures and tables may take. */
  contentWidth: number;
  baseStyle?: TextStyle;
  children?: ReactNode;
}

export const RenderHTML = ({ source, baseStyle }: RenderHTMLProps) => (
  <PlainText style={baseStyle}>{source.html.replace(/<[^>]*>/g, '')}</PlainText>
);
