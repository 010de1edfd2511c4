import { useTranslation } from '@/core/texts';
import { SpokenText } from './SpokenText';
import type { TextProps } from './Text';

export interface MoveTextProps extends TextProps {
  /** "▲ 0.20 (1.0%)": readers hear a word in the arrow's place. */
  children?: string;
}

/** How far something has risen or fallen, with an arrow in front. */
export const MoveText = ({ children = '', ...text }: MoveTextProps) => {
  const { t } = useTranslation();
  const spoken = children.replace('▲', t('common.rises')).replace('▼', t('common.falls'));
  return (
    <SpokenText {...text} spoken={spoken}>
      {children}
    </SpokenText>
  );
};
