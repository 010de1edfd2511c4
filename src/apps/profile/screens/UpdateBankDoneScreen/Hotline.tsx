import { Trans } from '@/core/texts';
import { Text, TextLink } from '@/libs/ui';
import { openUrl } from '@/platform/open-url';

/** Whom to call about an account that is changed elsewhere. */
export const Hotline = ({ number }: { number: string }) => (
  <Text>
    <Trans
      i18nKey="update_bank.hotline"
      values={{ hotline: number }}
      components={{ value: <TextLink onPress={() => void openUrl(`tel:${number}`)} /> }}
    />
  </Text>
);
