import type { Icon } from 'phosphor-react-native';
import { ChartBarIcon } from 'phosphor-react-native/src/icons/ChartBar';
import { ChartPieSliceIcon } from 'phosphor-react-native/src/icons/ChartPieSlice';
import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { CurrencyDollarIcon } from 'phosphor-react-native/src/icons/CurrencyDollar';
import { PercentIcon } from 'phosphor-react-native/src/icons/Percent';
import { useImperativeHandle, useRef, type Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { saveAppSetting, useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  BottomSheet,
  Box,
  Caption,
  GroupTitle,
  Center,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  WButton,
  type BottomSheetRef,
} from '@/libs/ui';

interface Choice<Key extends string> {
  key: Key;
  title: TextKey;
  subtitle: TextKey;
  icon: Icon;
}

const ORDERS: readonly Choice<'amount' | 'interest'>[] = [
  {
    key: 'amount',
    title: 'mf_account_listing.config_sheet_sort_total_title',
    subtitle: 'mf_account_listing.config_sheet_sort_total_subtitle',
    icon: ChartPieSliceIcon,
  },
  {
    key: 'interest',
    title: 'mf_account_listing.config_sheet_sort_interest_title',
    subtitle: 'mf_account_listing.config_sheet_sort_interest_subtitle',
    icon: ChartBarIcon,
  },
];

const DISPLAYS: readonly Choice<'amount' | 'percent'>[] = [
  {
    key: 'amount',
    title: 'mf_account_listing.config_sheet_interest_display_amount_title',
    subtitle: 'mf_account_listing.config_sheet_interest_display_amount_subtitle',
    icon: CurrencyDollarIcon,
  },
  {
    key: 'percent',
    title: 'mf_account_listing.config_sheet_interest_display_percent_title',
    subtitle: 'mf_account_listing.config_sheet_interest_display_percent_subtitle',
    icon: PercentIcon,
  },
];

interface SectionProps<Key extends string> {
  name: string;
  title: string;
  content: readonly Choice<Key>[];
  activeKey: string;
  onItemPress: (key: Key) => void;
}

const Section = <Key extends string>({ name, title, content, activeKey, onItemPress }: SectionProps<Key>) => {
  const { t } = useTranslation();
  return (
    <Box marginBottom={16} gap={8}>
      <GroupTitle>{title}</GroupTitle>
      {content.map(({ key, icon: Icon, ...choice }) => (
        <TouchArea
          key={key}
          label={t(choice.title)}
          accessibilityLabel={`${name}_${key}`}
          isChosen={key === activeKey}
          flexDirection="row"
          alignItems="center"
          gap={12}
          padding={12}
          borderRadius={12}
          backgroundColor={themeColors.bottomSheetCard}
          onPress={() => onItemPress(key)}
        >
          <Center width={36} height={36} borderRadius={8} backgroundColor={themeColors.primary10}>
            <Icon size={20} color={themeColors.primary100} />
          </Center>
          <Box flex={1}>
            <Text bold>{t(choice.title)}</Text>
            <Caption>{t(choice.subtitle)}</Caption>
          </Box>
          {key === activeKey ? (
            <CheckCircleIcon size={24} weight="fill" color={themeColors.primary100} />
          ) : null}
        </TouchArea>
      ))}
    </Box>
  );
};

/** How the holdings are sorted, and how their profit is told. A choice counts at once. */
export const ConfigSheet = ({ ref }: { ref: Ref<BottomSheetRef | null> }) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { mfListingSort, mfListingInterestDisplay } = useAppSelector(({ appSetting }) => appSetting);
  const sheet = useRef<BottomSheetRef>(null);
  useImperativeHandle<BottomSheetRef | null, BottomSheetRef | null>(ref, () => sheet.current, []);
  return (
    <BottomSheet ref={sheet}>
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingBottom={bottom + 16}>
        <Text bold size={18} lineHeight={26} marginBottom={16} textAlign="center">
          {t('mf_account_listing.config_sheet_title')}
        </Text>
        <Section
          name="sort"
          title={t('mf_account_listing.config_sheet_sort_section_title')}
          content={ORDERS}
          activeKey={mfListingSort || 'amount'}
          onItemPress={(key) => dispatch(saveAppSetting({ mfListingSort: key }))}
        />
        <Section
          name="display"
          title={t('mf_account_listing.config_sheet_interest_display_section_title')}
          content={DISPLAYS}
          activeKey={mfListingInterestDisplay || 'amount'}
          onItemPress={(key) => dispatch(saveAppSetting({ mfListingInterestDisplay: key }))}
        />
        <WButton
          minHeight={46}
          label={t('mf_account_listing.config_sheet_apply_button_label')}
          accessibilityLabel="apply_config"
          onPress={() => sheet.current?.close()}
        />
      </Box>
    </BottomSheet>
  );
};
