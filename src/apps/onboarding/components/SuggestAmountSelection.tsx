import { useState } from 'react';
import { useDefaultAmount, type AmountChoice } from '@/core/onboarding/config';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Box, Text, TouchArea, WTag } from '@/libs/ui';

interface SuggestAmountSelectionProps {
  data?: readonly AmountChoice[];
  onValueChange: (amount: number) => void;
  testIDScreen?: string;
}

const NONE: AmountChoice[] = [];

interface TileProps {
  choice: AmountChoice;
  isChosen: boolean;
  onPress: () => void;
  testID: string;
}

const Tile = ({ choice: { amount, tag }, isChosen, onPress, testID }: TileProps) => {
  const { tx } = useTranslation();
  return (
    <TouchArea
      testID={testID}
      width="48%"
      marginVertical={8}
      paddingVertical={16}
      alignItems="center"
      borderRadius={16}
      borderWidth={1}
      borderColor={isChosen ? themeColors.primary100 : themeColors.primary5}
      backgroundColor={themeColors.primary5}
      onPress={onPress}
    >
      <Text bold size={16} lineHeight={24}>
        {formatNumber(amount)}
      </Text>
      {tag ? (
        <Box position="absolute" top={-8}>
          <WTag label={tx(tag)} numberOfLines={1} />
        </Box>
      ) : null}
    </TouchArea>
  );
};

/** Amounts to begin with, two a row. The default one is reported as soon as the list is there. */
export const SuggestAmountSelection = ({
  data = NONE,
  onValueChange,
  testIDScreen = '',
}: SuggestAmountSelectionProps) => {
  const [chosen, setChosen] = useState(0);
  useDefaultAmount(data, (amount) => {
    setChosen(data.findIndex(({ default_option }) => default_option));
    onValueChange(amount);
  });
  return (
    <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between">
      {data.map((choice, index) => (
        <Tile
          key={choice.order}
          choice={choice}
          isChosen={index === chosen}
          testID={`${testIDScreen}.suggestion_amount_${index}.touch_area`}
          onPress={() => {
            onValueChange(choice.amount);
            setChosen(index);
          }}
        />
      ))}
    </Box>
  );
};
