import type { Icon } from 'phosphor-react-native';
import { ArrowDownIcon } from 'phosphor-react-native/src/icons/ArrowDown';
import { ArrowsDownUpIcon } from 'phosphor-react-native/src/icons/ArrowsDownUp';
import { ArrowUpIcon } from 'phosphor-react-native/src/icons/ArrowUp';
import { FunnelIcon } from 'phosphor-react-native/src/icons/Funnel';
import { memo, useRef } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Center,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  Unseen,
  type BottomSheetRef,
  type TouchAreaProps,
} from '@/libs/ui';
import { nextSort, type Filter, type optionsOf, type Sort } from '../../logic/catalogue';
import { FilterSheet } from './FilterSheet';

interface SortButtonProps extends Omit<TouchAreaProps, 'children'> {
  text: string;
  icon: Icon;
  active: boolean;
  /** What a reader hears of the icon. */
  order?: string;
  /** How many filters are on. */
  count?: number;
}

const SortButton = ({ text, icon: Icon, active, order, count = 0, ...area }: SortButtonProps) => {
  const color = active ? themeColors.primary100 : themeColors.text70;
  return (
    <TouchArea
      label={text}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap={4}
      height={34}
      paddingHorizontal={12}
      borderRadius={8}
      backgroundColor={active ? themeColors.primary10 : themeColors.sectionHeaderBackground}
      {...area}
    >
      <Text semiBold size={12} lineHeight={18} numberOfLines={1} color={color}>
        {text}
      </Text>
      <Icon size={14} color={color} />
      {order ? <Unseen>{order}</Unseen> : null}
      {count ? (
        <Center minWidth={18} height={18} borderRadius={9} backgroundColor={themeColors.primary100}>
          <Text bold size={10} lineHeight={16} color={themeColors.iconInButton}>
            {count > 9 ? '9+' : count}
          </Text>
        </Center>
      ) : null}
    </TouchArea>
  );
};

export interface SortAndFilterSectionProps {
  sort: Sort;
  setSort: (sort: Sort) => void;
  options: ReturnType<typeof optionsOf>;
  filter: Filter;
  setFilter: (filter: Filter) => void;
}

export const SortAndFilterSection = memo((props: SortAndFilterSectionProps) => {
  const { sort, setSort, options, filter, setFilter } = props;
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const sortBy = (field: 'class' | 'growth') => {
    const onPress = () => setSort(nextSort(field, sort));
    if (!sort.startsWith(field)) return { active: false, icon: ArrowsDownUpIcon, onPress };
    return sort.endsWith('asc')
      ? { active: true, icon: ArrowUpIcon, order: t('mf_listing.ascending'), onPress }
      : { active: true, icon: ArrowDownIcon, order: t('mf_listing.descending'), onPress };
  };
  const count = filter.issuers.length + filter.classes.length;
  return (
    <Box
      flexDirection="row"
      gap={12}
      paddingVertical={8}
      paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
      backgroundColor={themeColors.background700}
    >
      <SortButton
        flex={1}
        text={t('mf_listing.sort_by_class_button_label')}
        accessibilityLabel="sort_by_class"
        {...sortBy('class')}
      />
      <SortButton
        flex={1}
        text={t('mf_listing.sort_by_growth_button_label')}
        accessibilityLabel="sort_by_growth"
        {...sortBy('growth')}
      />
      <SortButton
        text={t('mf_listing.filter_button_label')}
        icon={FunnelIcon}
        active={count > 0}
        count={count}
        accessibilityLabel="filter"
        onPress={() => sheet.current?.present()}
      />
      <FilterSheet ref={sheet} options={options} filter={filter} apply={setFilter} />
    </Box>
  );
});
