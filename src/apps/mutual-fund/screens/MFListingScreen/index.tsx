import { useFocusEffect } from '@react-navigation/native';
import { InfoIcon } from 'phosphor-react-native/src/icons/Info';
import { useCallback } from 'react';
import { Config } from '@/core/config';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { Box, NavigationBar, TouchArea, WTabScenes } from '@/libs/ui';
import { AllTab } from './AllTab';
import { FavoriteTab } from './FavoriteTab';

const ID = 'mf_listing_screen';

const SCENES = [
  { key: 'all', title: 'common.all', Scene: AllTab },
  { key: 'favorite', title: 'common.favorite', Scene: FavoriteTab },
] as const;

/** The funds on offer. */
export const MFListingScreen = () => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  useFocusEffect(useCallback(() => logEvent('view_item_listing', { product_type: 'mf' }), [logEvent]));
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t('common.mutual_fund')}
        right={
          <TouchArea
            spokenLabel={t('mf_listing.about')}
            testID={`${ID}.info.touch_area`}
            onPress={() => navigate('WebViewScreen', { url: `${Config.WEB_SITE}/chung-chi-quy` })}
          >
            <InfoIcon size={24} color={themeColors.generalIconColor} />
          </TouchArea>
        }
        testIDScreen={ID}
      />
      <WTabScenes scenes={SCENES} testIDScreen={ID} />
    </Box>
  );
};
