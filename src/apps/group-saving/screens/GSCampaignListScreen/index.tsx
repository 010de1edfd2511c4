import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EmptyGroupIcon } from '@/assets/icons/EmptyGroupIcon';
import { QRCodeScanner } from '@/assets/icons/QRCodeScanner';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Center,
  GSCampaignItem,
  NavigationBar,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  TouchArea,
  WListState,
  WPlaceholder,
} from '@/libs/ui';
import { permissions } from '@/platform/permissions';
import { GSCampaignReminder } from './GSCampaignReminder';
import { Support } from './Support';
import { useCampaigns } from './useCampaigns';

const ID = 'gs_campaign_list_screen';

const openScanQR = async () => {
  const status = await permissions.check('camera').catch(() => undefined);
  if (status === 'granted') navigate('GSScanQRCodeScreen');
  else
    navigate('RequestPermissions', {
      fromScreen: 'GSCampaignListScreen',
      title: 'gs_campaign_list.request_camera',
    });
};

const Heading = ({ children }: { children: string }) => (
  <Text bold size={18} lineHeight={26} marginTop={24} marginBottom={12}>
    {children}
  </Text>
);

const NoCampaign = () => {
  const { t } = useTranslation();
  return (
    <Center gap={12}>
      <EmptyGroupIcon width={160} height={160} />
      <Text textAlign="center" color={themeColors.text70}>
        {t('gs_campaign_list.empty_group')}
      </Text>
    </Center>
  );
};

const Waiting = () => (
  <Box gap={16}>
    <WPlaceholder height={180} radius={16} />
    <WPlaceholder height={180} radius={16} />
  </Box>
);

/** The campaigns in which friends save together. */
export const GSCampaignListScreen = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { active = [], activeState, upcoming, refreshing, refresh, retry } = useCampaigns();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t('gs_campaign_list.title')}
        right={
          <TouchArea
            testID={`${ID}.back.touch_area`}
            spokenLabel={t('gs_campaign_list.scan')}
            onPress={() => void openScanQR()}
          >
            <QRCodeScanner width={24} height={24} color={themeColors.primary100} />
          </TouchArea>
        }
        testIDScreen={ID}
      />
      <ScrollView
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: bottom + 24 }}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      >
        <Heading>{t('gs_campaign_list.active_campaign')}</Heading>
        {active.length > 0 ? (
          <Box gap={16}>
            {active.map((campaign) => (
              <GSCampaignItem key={campaign.pid} item={campaign} testIDScreen={ID} />
            ))}
          </Box>
        ) : null}
        {activeState === 'read' && active.length === 0 ? <NoCampaign /> : null}
        {activeState === 'read' ? null : (
          <WListState
            state={activeState}
            what={t('gs_campaign_list.campaigns')}
            placeholder={<Waiting />}
            onRetry={retry}
            testIDScreen={ID}
          />
        )}
        {upcoming.length > 0 ? (
          <>
            <Heading>{t('gs_campaign_list.new_campaign')}</Heading>
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              style={{ marginHorizontal: -SCREEN_PADDING_HORIZONTAL }}
              contentContainerStyle={{ gap: 12, paddingHorizontal: SCREEN_PADDING_HORIZONTAL }}
            >
              {upcoming.map((campaign) => (
                <GSCampaignReminder key={campaign.pid} item={campaign} testIDScreen={ID} />
              ))}
            </ScrollView>
          </>
        ) : null}
        <Heading>{t('gs_campaign_list.support_section')}</Heading>
        <Support />
      </ScrollView>
    </Box>
  );
};
