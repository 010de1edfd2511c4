import { useState } from 'react';
import { formatNumber } from '@/core/utils';
import { Text } from '../../atoms/Text';
import { amountAfterKey } from '../../wealth/amount/amountKeys';
import { WAmountInputScreenTemplate } from '../../wealth/amount/WAmountInputScreenTemplate';
import { WOTPLayout } from '../../wealth/code/WOTPLayout';
import { WLink } from '../../wealth/controls/WLink';
import { WLockedTemporarilyLayout } from '../../wealth/pin/WLockedTemporarilyLayout';
import { WPinCodeLayout } from '../../wealth/pin/WPinCodeLayout';
import { Phone } from '../Phone';

const pinAfterKey = (pin: string, key: string) =>
  key === 'del' ? pin.slice(0, -1) : (pin + key).slice(0, 6);

export const WealthPinSection = () => {
  const [pin, setPin] = useState('');
  return (
    <Phone>
      <WPinCodeLayout
        pin={pin}
        digitLength={6}
        onKeyPress={(key) => setPin((typed) => pinAfterKey(typed, key))}
        force={false}
        error={pin.length === 6 ? 'Mã PIN chưa đúng. Bạn còn 4 lần thử.' : undefined}
        header={
          <Text bold size={20} lineHeight={32} textAlign="center" marginBottom={24}>
            Nhập mã PIN
          </Text>
        }
        footer={<WLink label="Quên mã PIN?" alignSelf="center" marginBottom={24} />}
      />
    </Phone>
  );
};

const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000 + 20_000).toISOString();

export const WealthBlockedSection = () => (
  <Phone>
    <WLockedTemporarilyLayout unlockAt={inHours(2.5)} blockingDuration={24} />
  </Phone>
);

export const WealthCodeSection = () => (
  <Phone>
    <WOTPLayout input="0912345678" hideInfo onSendOTP={() => undefined} onSubmit={() => undefined} />
  </Phone>
);

const LIMIT = 1_500_000_000;

export const WealthAmountSection = () => {
  const [amount, setAmount] = useState(0);
  const error = amount > LIMIT ? `Bạn có thể nạp tối đa ${formatNumber(LIMIT, { showCurrency: true })}` : '';
  return (
    <Phone>
      <WAmountInputScreenTemplate
        title="Nạp tiền"
        amount={amount ? formatNumber(amount, { decimalCount: 0 }) : ''}
        inputLabel="Số tiền"
        inputPlaceholder="Nhập số tiền"
        error={error}
        submitDisabled={!amount || !!error}
        onKeyPress={(key) => setAmount((typed) => amountAfterKey(typed, key))}
        onSuggestionPress={setAmount}
        onUsingMaxAmount={() => setAmount(LIMIT)}
        showInputMax
        showSuggestions
        initialSuggestions={INITIAL}
        suggestionMin={200_000}
        suggestionMax={LIMIT}
        aboveInput={
          <Text bold size={20} lineHeight={28} marginBottom={24}>
            Bạn muốn tích luỹ bao nhiêu?
          </Text>
        }
      />
    </Phone>
  );
};

const INITIAL = [10_000_000, 50_000_000, 100_000_000];
