import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { RichText, type TouchAreaProps } from '@/libs/ui';
import type { ResalePackage } from '../api/resale';
import { Line, PressableCard } from './Card';
import { Columns, Counted } from './Columns';
import { PropertyHead } from './PropertyHead';

type Shown = Pick<
  ResalePackage,
  'id' | 'package_id' | 'num_of_shares' | 'paid_amount' | 'interest_amount'
> & {
  offer: { property: { name: string | null; featured_image: string | null } | null } | null;
};

interface PackageCardProps extends TouchAreaProps {
  item: Shown;
  /** The texts of the list that shows it. */
  texts: 're_package_listing' | 'trading_investment_to_sell';
}

export const signColor = (amount?: number | null) =>
  (amount ?? 0) < 0 ? themeColors.destructiveText : themeColors.positive100;

/** A package with its shares, what was paid into it and what it has earned. */
export const PackageCard = ({ item, texts, ...area }: PackageCardProps) => {
  const { t } = useTranslation();
  const { id, package_id, num_of_shares, paid_amount, interest_amount, offer } = item;
  return (
    <PressableCard accessibilityLabel={`investment_package-${id}`} {...area}>
      <PropertyHead property={offer?.property}>
        <RichText text={`${texts}.package_id`} values={{ package_id: package_id ?? '' }} />
      </PropertyHead>
      <Line />
      <Columns
        columns={[
          {
            label: t(`${texts}.label_num_of_shares`),
            value: <Counted text={`${texts}.num_of_shares`} count={num_of_shares} />,
          },
          { label: t(`${texts}.label_paid_amount`), value: inDong(paid_amount) },
          {
            label: t(`${texts}.label_interest_amount`),
            value: inDong(interest_amount, 'always'),
            color: signColor(interest_amount),
          },
        ]}
      />
    </PressableCard>
  );
};
