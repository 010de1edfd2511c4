import { useState } from 'react';
import { formatNumber } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TSKeyboard } from '../../wealth/amount/TSKeyboard';
import { TSTextColumn } from '../../wealth/info/TSTextColumn';
import { CardContainer, CardDescription, CardHeader } from '../../wealth/savings/SavingsCard';
import { SavingsPredictInterest } from '../../wealth/savings/SavingsPredictInterest';
import { Phone } from '../Phone';

const SUGGESTED = [10_000_000, 50_000_000, 100_000_000];

/** An amount, what it earns, and the pad that types it. */
export const SavingsAmountSection = () => {
  const [amount, setAmount] = useState(10_000_000);
  return (
    <Phone>
      <Box flex={1} padding={16} gap={16}>
        <Text bold size={20} lineHeight={28}>
          {formatNumber(amount, { showCurrency: true })}
        </Text>
        <SavingsPredictInterest type="ts" depositAmount={amount} termInterestRate={0.062} duration={180} />
        <SavingsPredictInterest type="fs" depositAmount={amount} termInterestRate={0.04} />
      </Box>
      <TSKeyboard
        value={amount}
        onChangeValue={setAmount}
        onConfirm={() => undefined}
        suggestionList={SUGGESTED}
        minSuggestion={200_000}
        maxSuggestion={500_000_000}
        suggestCurrency=" đ"
      />
    </Phone>
  );
};

export const SavingsCardSection = () => (
  <CardContainer>
    <CardHeader text="Lãi suất cố định">
      <TSTextColumn label="Số tiền tích luỹ" value="30,000,000 đ" />
    </CardHeader>
    <CardDescription value="Chọn kỳ hạn theo kế hoạch của bạn" />
  </CardContainer>
);
