import { useRef, useState, type ComponentRef } from 'react';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { useAspectRatio } from '@/core/hooks';
import { useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, getHeight, Image, NavigationBar, ScrollView, ToTopButton } from '@/libs/ui';

const ID = 'tier_policy_screen';

/** How ranks and points are earned, on one long picture. */
export const TierPolicyScreen = () => {
  const { t } = useTranslation();
  const { data } = useSubscriberDocument<{ policyUrl: string }>(DocumentPath.configs_customer_tiering);
  // Gold would be the one light ground of its look.
  const [ground, title] = useIsPremium()
    ? [themeColors.lead100, themeColors.text100]
    : [themeColors.primary80, themeColors.white];
  const url = data.policyUrl ?? '';
  const aspectRatio = useAspectRatio(url);
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const [isScrolled, setIsScrolled] = useState(false);
  return (
    <Box flex={1} backgroundColor={ground}>
      <NavigationBar
        shadow={false}
        title={t('tier_policy.title')}
        color={title}
        backgroundColor={ground}
        testIDScreen={ID}
      />
      <ScrollView
        ref={scroll}
        overScrollMode="never"
        contentContainerStyle={{ paddingTop: 16 }}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
      >
        <Box
          minHeight={getHeight(100)}
          // The last lines rise above the button.
          paddingBottom={100}
          borderTopLeftRadius={24}
          borderTopRightRadius={24}
          overflow="hidden"
          backgroundColor={themeColors.background700}
        >
          {url && aspectRatio ? <Image source={{ uri: url }} width="100%" aspectRatio={aspectRatio} /> : null}
        </Box>
      </ScrollView>
      <ToTopButton
        scroll={scroll}
        isHidden={!isScrolled}
        label="go-to-top"
        tapId="go-to-top"
        testIDScreen={ID}
      />
    </Box>
  );
};
