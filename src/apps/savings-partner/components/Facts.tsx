import type { ReactNode } from 'react';
import { WInfoBox, type WInfoBoxProps } from '@/libs/ui';
import { SavingsKafiRow } from './SavingsKafiRow';

/** What it is, and its value. */
export type Fact = [label: string, value: ReactNode];

interface FactsProps extends WInfoBoxProps {
  /** One that doesn't apply is left out. */
  facts: readonly (Fact | false)[];
}

/** A card of facts. */
export const Facts = ({ facts, ...box }: FactsProps) => (
  <WInfoBox {...box}>
    {facts.map((fact) => {
      if (!fact) return null;
      const [label, value] = fact;
      return <SavingsKafiRow key={label} leftContent={label} rightContent={value} paddingVertical={12} />;
    })}
  </WInfoBox>
);
