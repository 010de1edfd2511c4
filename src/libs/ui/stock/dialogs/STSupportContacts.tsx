import { Config } from '@/core/config';
import { Trans, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { openUrl } from '@/platform/open-url';
import { Box } from '../../atoms/Box';
import { TextLink } from '../../atoms/TextLink';
import { STText } from '../STText';

interface STSupportContactsProps {
  /** The texts, which mark the number and the address as `blueText`. */
  hotline?: TextKey;
  email?: TextKey;
}

/** Under a message that support can help with: its phone number and mail address, which open when pressed. */
export const STSupportContacts = ({
  hotline = 'stock.portfolio_asset_tab.mavelo_hotline',
  email = 'stock.portfolio_asset_tab.mavelo_email',
}: STSupportContactsProps) => {
  const link = (url: string) => <TextLink onPress={() => void openUrl(url)} />;
  return (
    <Box gap={8} marginTop={16} paddingTop={16} borderTopWidth={1} borderTopColor={themeColors.breakLine}>
      <STText>
        <Trans
          i18nKey={hotline}
          values={{ hotline: Config.SUPPORT_HOTLINE }}
          components={{ blueText: link(`tel:${Config.SUPPORT_HOTLINE}`) }}
        />
      </STText>
      <STText>
        <Trans
          i18nKey={email}
          values={{ email: Config.SUPPORT_EMAIL }}
          components={{ blueText: link(`mailto:${Config.SUPPORT_EMAIL}`) }}
        />
      </STText>
    </Box>
  );
};
