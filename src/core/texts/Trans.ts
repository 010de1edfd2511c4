import type { ComponentType, ReactElement } from 'react';
import { Trans as AnyTrans } from 'react-i18next';
import type { TextKey } from '.';
import type { TextValues } from './instance';

export interface TransProps {
  i18nKey: TextKey;
  /** What draws the marked stretches of the text, by the name of their mark. */
  components: Record<string, ReactElement>;
  values?: TextValues;
}

/** A text with marked stretches: `<bold>…</bold>` is drawn by the component given as `bold`. */
export const Trans = AnyTrans as unknown as ComponentType<TransProps>;
