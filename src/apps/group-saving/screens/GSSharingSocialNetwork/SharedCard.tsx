import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { useInterestRateString, useTermString } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { colorSet, themeColors } from '@/core/theme';
import { Box, Caption, RichText, SCREEN_PADDING_HORIZONTAL, Text } from '@/libs/ui';
import type { SharedGroup } from '../../api/groups';
import { GSCover } from '../../components/GSCover';
import { GSMemberListing } from '../../components/GSMemberListing';

const QR_SIZE = 140;

interface SharedCardProps {
  ref: RefObject<HostInstance | null>;
  group: SharedGroup;
  /** Who invites. */
  name?: string | null;
}

const Figure = ({ label, value }: { label: string; value: string }) => (
  <Box flex={1} alignItems="center" padding={12} borderRadius={12} backgroundColor={themeColors.primary10}>
    <Caption>{label}</Caption>
    <Text bold>{value}</Text>
  </Box>
);

const Invitation = ({ group, name }: Omit<SharedCardProps, 'ref'>) => {
  const { t } = useTranslation();
  const product = group.campaign?.product;
  return (
    <>
      {group.invitationUrl ? (
        <Box padding={8} backgroundColor={colorSet.white} testID="group_qr_code">
          <QRCode
            value={group.invitationUrl}
            size={QR_SIZE}
            color={colorSet.black}
            backgroundColor={colorSet.white}
          />
        </Box>
      ) : (
        <Box width={QR_SIZE} height={QR_SIZE} borderRadius={12} backgroundColor={themeColors.text10} />
      )}
      <Text marginTop={12}>{t('gs_sharing_social_network.join_group_saving')}</Text>
      <Text bold size={20} lineHeight={28} textAlign="center">
        {group.name}
      </Text>
      <RichText text="gs_sharing_social_network.with" values={{ name: name ?? '' }} textAlign="center" />
      <Box flexDirection="row" alignSelf="stretch" gap={12} marginTop={16}>
        <Figure
          label={t('gs_sharing_social_network.profit')}
          value={useInterestRateString(product?.matureInterestRate?.interestRate)}
        />
        <Figure label={t('gs_sharing_social_network.term')} value={useTermString(product?.duration)} />
      </Box>
    </>
  );
};

const Together = ({ group }: Pick<SharedCardProps, 'group'>) => {
  const { t } = useTranslation();
  const termString = useTermString(group.campaign?.product?.duration);
  return (
    <>
      <Text bold size={20} lineHeight={28} textAlign="center">
        {t('gs_sharing_social_network.group_name', { name: group.name ?? '' })}
      </Text>
      <Text textAlign="center">{t('gs_sharing_social_network.saving_together', { termString })}</Text>
      <GSMemberListing members={group.members ?? []} alignSelf="stretch" />
    </>
  );
};

/**
 * What leaves the phone as a picture: the card with the page around it, as far as that shows. A phone draws black where
 * nothing lies behind the round corners.
 */
export const SharedCard = ({ ref, group, name }: SharedCardProps) => (
  <Box
    ref={ref as RefObject<never>}
    collapsable={false}
    margin={-SCREEN_PADDING_HORIZONTAL}
    padding={SCREEN_PADDING_HORIZONTAL}
    backgroundColor={themeColors.background700}
  >
    <Box borderRadius={16} overflow="hidden" backgroundColor={themeColors.surfacePrimary}>
      <GSCover image={group.image} />
      <Box alignItems="center" padding={16}>
        {group.status === 'new' ? <Invitation group={group} name={name} /> : <Together group={group} />}
      </Box>
    </Box>
  </Box>
);
