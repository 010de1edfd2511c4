import { GiftAnimation } from '@/assets/animations/GiftAnimation';
import { Trans } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Text, TextLink } from '@/libs/ui';
import { openUrl } from '@/platform/open-url';

const inTwoDecimals = (rate: number) => (rate * 100).toFixed(2);

interface TSRolloverGiftDetailProps {
  /** Yearly fractions. */
  rate: number;
  bonusRate: number;
  /** The page that explains the gift. */
  url: string;
}

/** What a new term pays on top. */
export const TSRolloverGiftDetail = ({ rate, bonusRate, url }: TSRolloverGiftDetailProps) => (
  <Box flexDirection="row" alignItems="center" gap={8} marginTop={4}>
    <GiftAnimation size={32} />
    <Text flex={1} size={12} lineHeight={18}>
      <Trans
        i18nKey="saving_input_screen.gift_content"
        values={{ bonusRate: inTwoDecimals(bonusRate), rate: inTwoDecimals(rate) }}
        components={{
          hl: <TextLink size={12} lineHeight={18} onPress={() => void openUrl(url)} />,
        }}
      />
    </Text>
  </Box>
);

/** Announces the extra rate to whoever buys a term. */
export const TSGiftCard = ({ rate }: { rate: number }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap={12}
    marginTop={12}
    padding={12}
    borderRadius={12}
    backgroundColor={themeColors.surfacePrimary}
  >
    <GiftAnimation size={32} />
    <Text flex={1}>
      <Trans
        i18nKey="ts_confirm_purchase_screen.gift_description"
        values={{ bonusRate: inTwoDecimals(rate) }}
        components={{ rate: <Text bold size={16} lineHeight={22} color={themeColors.positive100} /> }}
      />
    </Text>
  </Box>
);
