import { useTranslation } from '@/core/texts';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { OpenDCAccountCard, type OpenDCAccountCardProps } from './OpenDCAccountCard';

/** The offer of an account at the fund partner, for lists of funds. */
export const OpenDCAccountSection = (props: OpenDCAccountCardProps) => {
  const { t } = useTranslation();
  return (
    <Box>
      <Text bold size={16} lineHeight={24}>
        {t('mf_listing.open_dc_account_title')}
      </Text>
      <Box paddingVertical={16}>
        <OpenDCAccountCard {...props} />
      </Box>
    </Box>
  );
};
