import type { ReactNode } from 'react';
import { WInfoBox, type WInfoBoxProps } from './WInfoBox';
import { WInfoBoxItem } from './WInfoBoxItem';

/** A name, and what it is; a fact that is not known shows as missing. */
export type Fact = readonly [label: string, value?: ReactNode, color?: string];

export interface WFactsProps extends WInfoBoxProps {
  /** One that doesn't apply is left out. */
  facts: readonly (Fact | false)[];
  /** The value that can be copied. */
  copied?: string | null;
  testIDScreen?: string;
}

/** A card of facts, one below the other. */
export const WFacts = ({ facts, copied, testIDScreen, children, ...box }: WFactsProps) => (
  <WInfoBox {...box}>
    {facts
      .filter((fact) => fact !== false)
      .map(([label, value, color]) => (
        <WInfoBoxItem
          key={label}
          leftComponent={{ top: { text: label } }}
          rightComponent={{ top: { text: value || undefined, color } }}
          canCopy={!!copied && value === copied}
          testIDScreen={testIDScreen}
        />
      ))}
    {children}
  </WInfoBox>
);
