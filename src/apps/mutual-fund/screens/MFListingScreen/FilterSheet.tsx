import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  BottomSheet,
  Box,
  Image,
  SCREEN_PADDING_HORIZONTAL,
  SCREEN_WIDTH,
  Text,
  TouchArea,
  WButton,
  type BottomSheetRef,
} from '@/libs/ui';
import { NO_FILTER, toggled, type Filter, type optionsOf } from '../../logic/catalogue';

const GAP = 12;
const TILE_WIDTH = (SCREEN_WIDTH - 2 * SCREEN_PADDING_HORIZONTAL - GAP) / 2;

interface TileProps {
  id: string;
  spokenLabel?: string;
  isChosen: boolean;
  onPress: () => void;
  children: ReactNode;
}

const Tile = ({ id, isChosen, children, ...area }: TileProps) => (
  <TouchArea
    isTicked={isChosen}
    accessibilityLabel={`filter_${id}`}
    width={TILE_WIDTH}
    height={(TILE_WIDTH * 6) / 19}
    alignItems="center"
    justifyContent="center"
    borderRadius={12}
    overflow="hidden"
    borderWidth={1}
    borderColor={isChosen ? themeColors.primary100 : themeColors.transparent}
    backgroundColor={themeColors.bottomSheetCard}
    {...area}
  >
    {children}
  </TouchArea>
);

const Tiles = ({ label, children }: { label: string; children: ReactNode }) => (
  <Box marginBottom={20}>
    <Text marginBottom={8}>{label}</Text>
    <Box flexDirection="row" flexWrap="wrap" gap={GAP}>
      {children}
    </Box>
  </Box>
);

interface FilterSheetProps {
  options: ReturnType<typeof optionsOf>;
  filter: Filter;
  apply: (filter: Filter) => void;
  ref: Ref<BottomSheetRef | null>;
}

/** Chooses companies and types. What isn't applied is dropped when the sheet closes. */
export const FilterSheet = ({ options, filter, apply, ref }: FilterSheetProps) => {
  const { t, tx } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetRef>(null);
  useImperativeHandle<BottomSheetRef | null, BottomSheetRef | null>(ref, () => sheet.current, []);
  const [chosen, setChosen] = useState(filter);
  // The list draws its bar twice while that is pinned, so another sheet may have applied this filter.
  const [applied, setApplied] = useState(filter);
  if (applied !== filter) {
    setApplied(filter);
    setChosen(filter);
  }
  const close = (wanted: Filter) => {
    apply(wanted);
    setChosen(wanted);
    sheet.current?.close();
  };
  return (
    <BottomSheet ref={sheet} onChange={(index) => index < 0 && setChosen(filter)}>
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingBottom={bottom + 16}>
        <Text bold size={18} lineHeight={26} marginBottom={16} textAlign="center">
          {t('mf_listing.filter_sheet_title')}
        </Text>
        <Tiles label={t('mf_listing.issuer_filter_section_label')}>
          {options.issuers.map(({ id, image, name }) => (
            <Tile
              key={id}
              id={id}
              spokenLabel={name}
              isChosen={chosen.issuers.includes(id)}
              onPress={() => setChosen({ ...chosen, issuers: toggled(chosen.issuers, id) })}
            >
              <Image source={{ uri: image }} width="100%" height="100%" resizeMode="contain" useFastImage />
            </Tile>
          ))}
        </Tiles>
        <Tiles label={t('mf_listing.class_filter_section_label')}>
          {options.classes.map((name) => (
            <Tile
              key={name}
              id={name}
              isChosen={chosen.classes.includes(name)}
              onPress={() => setChosen({ ...chosen, classes: toggled(chosen.classes, name) })}
            >
              <Text semiBold>{tx(`mutual_fund_class.${name}`)}</Text>
            </Tile>
          ))}
        </Tiles>
        <Box flexDirection="row" gap={GAP}>
          <WButton
            flex={1}
            minHeight={46}
            variation="secondary"
            label={t('mf_listing.reset_filter_button_label')}
            accessibilityLabel="reset_filter"
            onPress={() => close(NO_FILTER)}
          />
          <WButton
            flex={1}
            minHeight={46}
            label={t('mf_listing.apply_filter_button_label')}
            accessibilityLabel="apply_filter"
            onPress={() => close(chosen)}
          />
        </Box>
      </Box>
    </BottomSheet>
  );
};
