import { useRef, type ComponentRef } from 'react';
import { useAspectRatio } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box, Image, NavigationBar, SCREEN_WIDTH, ScrollView, ToTopButton } from '@/libs/ui';
import { useReferralScheme } from '../../api/scheme';

const ID = 'policy_screen';

const usePicture = (schemeId: string) => {
  const { policiesBySchemeId, policy } = useReferralScheme();
  const path = (schemeId && policiesBySchemeId?.[schemeId]) || policy;
  return path && !/^https?:/.test(path) ? fromCDN(path) : (path ?? '');
};

/** The rules of inviting friends, as one tall picture. */
export const PolicyScreen = () => {
  const { t } = useTranslation();
  const { schemeId = '' } = useRouteParams('PolicyScreen');
  const url = usePicture(schemeId);
  const ratio = useAspectRatio(url);
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('policy.terms_of_inviting_friends')} backId="go-back" testIDScreen={ID} />
      <ScrollView
        ref={scroll}
        showsVerticalScrollIndicator={false}
        // The last lines rise above the button.
        contentContainerStyle={{ paddingBottom: 100 }}
      >
        {url && ratio ? (
          <Image source={{ uri: url }} width={SCREEN_WIDTH} height={SCREEN_WIDTH / ratio} />
        ) : null}
      </ScrollView>
      <ToTopButton scroll={scroll} label="to-top" testIDScreen={ID} />
    </Box>
  );
};
