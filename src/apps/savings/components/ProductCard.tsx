import type { ReactNode } from 'react';
import { Box, CardContainer, CardDescription, CardHeader, Text, type TouchAreaProps } from '@/libs/ui';

interface ProductCardProps extends TouchAreaProps {
  picture: ReactNode;
  badge: ReactNode;
  title?: string;
  lines: readonly string[];
}

/** A kind of savings with what speaks for it. */
export const ProductCard = ({ picture, badge, title, lines, children, ...area }: ProductCardProps) => (
  <CardContainer {...area}>
    <CardHeader text={badge}>{picture}</CardHeader>
    <Box marginTop={8}>
      {title ? (
        <Text bold size={16} lineHeight={24}>
          {title}
        </Text>
      ) : null}
      {lines.map((line) => (
        <CardDescription key={line} value={line} />
      ))}
    </Box>
    {children}
  </CardContainer>
);
