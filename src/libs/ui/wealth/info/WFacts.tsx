import { WInfoBox, type WInfoBoxProps } from './WInfoBox';
import { WInfoBoxItem } from './WInfoBoxItem';

/** A name, and what it is; a fact that is not known shows as missing. */
export type Fact = readonly [label: string, value?: string | null, color?: string];

export interface WFactsProps extends WInfoBoxProps {
  facts: readonly Fact[];
  /** The value that can be copied. */
  copied?: string | null;
  testIDScreen?: string;
}

/** A card of facts, one below the other. */
export const WFacts = ({ facts, copied, testIDScreen, children, ...box }: WFactsProps) => (
  <WInfoBox {...box}>
    {facts.map(([label, value, color]) => (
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
