import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Center, RichText, STText } from '@/libs/ui';

interface DecisionProps {
  Picture: ComponentType<SvgProps>;
  title: TextKey;
  /** May mark bold stretches. */
  text: TextKey;
}

/** What the broker has decided, or still thinks about. */
export const Decision = ({ Picture, title, text }: DecisionProps) => {
  const { t } = useTranslation();
  return (
    <Center flex={1} gap={12} paddingBottom={48}>
      <Picture width={92} height={92} />
      <STText bold size={20} lineHeight={28} textAlign="center" marginTop={12}>
        {t(title)}
      </STText>
      <RichText text={text} textAlign="center" color={themeColors.text80} />
    </Center>
  );
};
