import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, type HostInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSending } from '@/core/hooks';
import { goBack, navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import {
  CloseCircle,
  Box,
  Button,
  Image,
  NavigationBar,
  RichText,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
} from '@/libs/ui';
import { share as sharePicture } from '@/platform/share';
import { captureView } from '@/platform/view-capture';
import { useGiftPicture } from '../logic/useGiftPicture';

const ID = 'gift_claimed_template';
/** The picture, and what stands around it. */
const PICTURE = 360;
const AROUND_PICTURE = 310;
/** White letters stay readable on it, whatever the card looks like. */
const GLASS = '#1A1A1A66';

interface GiftClaimedTemplateProps {
  id: string;
  amount: number;
  message: string;
  receiverName: string;
  themeUrl?: string | null;
  /** The ways to the gifts and to sharing. */
  showButton?: boolean;
  /** Back unless it is given. */
  onBack?: () => void;
  /** One wide button that shares. */
  share?: boolean;
}

const useSharing = (id: string) => {
  const view = useRef<HostInstance>(null);
  const [send] = useSending(async () => {
    if (!view.current) return;
    const file = await captureView(view, { format: 'jpg', quality: 1, name: `gift_${id}` }).catch(
      () => undefined,
    );
    if (file) await sharePicture({ file, type: 'image/jpeg' }).catch(() => undefined);
  });
  return { view, send };
};

const Card = ({ amount, message, receiverName, themeUrl }: GiftClaimedTemplateProps) => {
  const { t } = useTranslation();
  const picture = useGiftPicture(themeUrl);
  // The words below are in sight on a low screen, too.
  const height = Math.min(PICTURE, useWindowDimensions().height - AROUND_PICTURE);
  return (
    <Box padding={12} borderRadius={16} backgroundColor={themeColors.white}>
      <Box width={(height * 2) / 3} height={height} borderRadius={12} overflow="hidden" alignSelf="center">
        <Image source={picture} width="100%" height={height} resizeMode="cover" />
        <Box
          position="absolute"
          left={10}
          right={10}
          bottom={10}
          flexDirection="row"
          flexWrap="wrap"
          alignItems="center"
          justifyContent="space-between"
          paddingHorizontal={12}
          paddingVertical={8}
          borderRadius={8}
          backgroundColor="#1A1A1A99"
        >
          <Text color={themeColors.white}>{t('gift_claimed_template.amount')}</Text>
          <Text bold size={16} lineHeight={24} color={themeColors.white}>
            {inDong(amount)}
          </Text>
        </Box>
      </Box>
      <RichText
        text="gift_claimed_template.to"
        values={{ name: receiverName }}
        size={16}
        lineHeight={24}
        marginTop={16}
        textAlign="center"
        color={themeColors.black}
      />
      {message ? (
        <Text marginTop={8} textAlign="center" color={themeColors.black}>
          {message}
        </Text>
      ) : null}
    </Box>
  );
};

/** A gift's card over the whole screen, which can be shared as a picture. */
export const GiftClaimedTemplate = (props: GiftClaimedTemplateProps) => {
  const { id, themeUrl, showButton = true, onBack = goBack, share = false } = props;
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { view, send } = useSharing(id);
  const picture = useGiftPicture(themeUrl);
  return (
    <Box ref={view} flex={1} backgroundColor={themeColors.background700} paddingBottom={bottom + 20}>
      <Image
        source={picture}
        resizeMode="cover"
        blurRadius={12}
        opacity={0.7}
        style={[StyleSheet.absoluteFill, { width: '100%', height: '100%' }]}
      />
      <NavigationBar
        transparent
        left={null}
        right={<CloseCircle onPress={onBack} testIDScreen={ID} />}
        testIDScreen={ID}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', padding: SCREEN_PADDING_HORIZONTAL }}
      >
        <Card {...props} />
      </ScrollView>
      {showButton ? (
        <Box flexDirection="row" gap={12} marginTop={12} paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
          <Button
            flex={1}
            variation="secondary"
            backgroundColor={GLASS}
            labelProps={{ color: themeColors.white }}
            label={t('gift_claimed_template.show')}
            accessibilityLabel="show_gifts"
            testIDScreen={ID}
            onPress={() => navigate('GiftManagementScreen', { role: 'receiver' })}
          />
          <Button
            flex={1}
            variation="secondary"
            backgroundColor={themeColors.white}
            labelProps={{ color: themeColors.black }}
            label={t('gift_claimed_template.share')}
            accessibilityLabel="share"
            testIDScreen={ID}
            onPress={() => void send()}
          />
        </Box>
      ) : null}
      {share ? (
        <Button
          variation="secondary"
          marginTop={12}
          marginHorizontal={SCREEN_PADDING_HORIZONTAL}
          backgroundColor={themeColors.white}
          labelProps={{ color: themeColors.black }}
          label={t('gift_claimed_template.share_now')}
          accessibilityLabel="share_now"
          testIDScreen={ID}
          onPress={() => void send()}
        />
      ) : null}
    </Box>
  );
};
