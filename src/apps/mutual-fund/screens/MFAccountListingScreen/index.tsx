import { SlidersHorizontalIcon } from 'phosphor-react-native/src/icons/SlidersHorizontal';
import { useEffect, useRef } from 'react';
import { MF_DC_CODE, useMFPartner } from '@/core/funds';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLatest } from '@/core/utils';
import { Box, NavigationBar, TouchArea, WTabScenes, type BottomSheetRef } from '@/libs/ui';
import { AccountList } from './AccountList';
import { ConfigSheet } from './ConfigSheet';

const ID = 'mf_account_listing_screen';

const SCENES = [
  { key: 'active', title: 'mf_account_listing.tab_active_label', Scene: () => <AccountList type="active" /> },
  { key: 'sold', title: 'mf_account_listing.tab_sold_label', Scene: () => <AccountList type="sold" /> },
] as const;

/** The funds that the customer holds, with us and at the fund partner, and those that are sold. */
export const MFAccountListingScreen = () => {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const { getMFPartner } = useMFPartner();
  const loadPartner = useLatest(getMFPartner);
  useEffect(() => void loadPartner.current({ variables: { code: MF_DC_CODE } }), [loadPartner]);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t('mf_account_listing.title')}
        right={
          <TouchArea
            spokenLabel={t('mf_account_listing.settings')}
            testID={`${ID}.config.touch_area`}
            onPress={() => sheet.current?.present()}
          >
            <SlidersHorizontalIcon size={24} color={themeColors.generalIconColor} />
          </TouchArea>
        }
        testIDScreen={ID}
      />
      <WTabScenes scenes={SCENES} testIDScreen={ID} />
      <ConfigSheet ref={sheet} />
    </Box>
  );
};
