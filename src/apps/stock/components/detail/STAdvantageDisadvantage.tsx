import { StarIcon } from 'phosphor-react-native/src/icons/Star';
import { WarningCircleIcon } from 'phosphor-react-native/src/icons/WarningCircle';
import type { ReactNode } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '@/libs/ui';
import type { StockEvaluation } from '../../api/evaluation';
import { SectionTitle } from './SectionTitle';
import { STDescription } from './STDescription';

interface SidesProps {
  title: string;
  icon: ReactNode;
  texts: readonly (string | null | undefined)[];
}

const Sides = ({ title, icon, texts }: SidesProps) =>
  texts.some(Boolean) ? (
    <Box>
      <SectionTitle title={title} />
      {texts.map((text, index) => (
        <STDescription key={index} icon={icon} content={text} />
      ))}
    </Box>
  ) : null;

/** What speaks for a stock, and what against it. */
export const STAdvantageDisadvantage = ({ evaluation }: { evaluation?: StockEvaluation }) => {
  const { t } = useTranslation();
  if (!evaluation?.advantage_1 && !evaluation?.disadvantage_1) return null;
  const icon = { size: 20, color: themeColors.text60 };
  return (
    <Box gap={24}>
      <Sides
        title={t('stock.stock_detail.stock_advantage_disadvantage.advantage')}
        icon={<StarIcon {...icon} />}
        texts={[evaluation.advantage_1, evaluation.advantage_2, evaluation.advantage_3]}
      />
      <Sides
        title={t('stock.stock_detail.stock_advantage_disadvantage.disadvantage')}
        icon={<WarningCircleIcon {...icon} />}
        texts={[evaluation.disadvantage_1, evaluation.disadvantage_2, evaluation.disadvantage_3]}
      />
    </Box>
  );
};
