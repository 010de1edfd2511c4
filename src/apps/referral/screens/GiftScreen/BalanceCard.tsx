import { navigate } from '@/core/navigation';
import { Trans, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { formatNumber } from '@/core/utils';
import { Box, Button, Card, Text, WLink } from '@/libs/ui';
import type { expiryOf } from '../../logic/rewards';

const ID = 'gift_screen';

interface BalanceCardProps {
  balance: number;
  expiry: ReturnType<typeof expiryOf>;
  onLearnMore: () => void;
}

const Expiry = ({ expiry, onLearnMore }: Omit<BalanceCardProps, 'balance'>) => {
  const { t } = useTranslation();
  const color = expiry.isSoon ? themeColors.destructiveText : themeColors.text100;
  return (
    <Box flexDirection="row" flexWrap="wrap" justifyContent="center" gap={8} marginTop={8}>
      <Text color={themeColors.text70}>
        <Trans
          i18nKey="referral.expired_at"
          values={{ expired_at: expiry.date }}
          components={{ bold: <Text bold color={color} /> }}
        />
      </Text>
      <WLink
        label={`${t('referral.learn_more')} ＞`}
        tapId="reclaim_reward_info"
        testID={`${ID}.reclaim_reward_info.touch_area`}
        onPress={onLearnMore}
      />
    </Box>
  );
};

export const BalanceCard = ({ balance, expiry, onLearnMore }: BalanceCardProps) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const getMore = () => {
    logEvent('get_more_reward');
    navigate('ReferralScreen');
  };
  return (
    <Card testID={`${ID}.balance_card`}>
      <Text textAlign="center" color={themeColors.text70}>
        {t('referral.reward_money')}
      </Text>
      <Text
        bold
        size={32}
        lineHeight={44}
        textAlign="center"
        color={themeColors.primary100}
        testID={`${ID}.reward_balance.text`}
      >
        {formatNumber(balance, { showCurrency: true })}
      </Text>
      {balance > 0 ? <Expiry expiry={expiry} onLearnMore={onLearnMore} /> : null}
      <Button
        marginTop={16}
        label={t('referral.receive_reward_label')}
        accessibilityLabel="receive_more_reward_money"
        testIDScreen={ID}
        onPress={getMore}
      />
    </Card>
  );
};
