import { ArrowCircleRightIcon } from 'phosphor-react-native/src/icons/ArrowCircleRight';
import { StyleSheet } from 'react-native';
import { useIsPremium } from '@/core/state';
import { colorSet } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { getHeight } from '../../sizing';

const PICTURE = fromCDN('static/mavelo-apps-v2/home-saving-screen/saving_pending_transaction_banner.png');

export interface WUnpaidBannerProps {
  title: string;
  description: string;
  label: string;
  onPress: () => void;
  testID: string;
}

/** A coin lies there. */
const COIN = 32;

/** Leads to the orders that still wait for their money. */
export const WUnpaidBanner = ({ title, description, label, onPress, testID }: WUnpaidBannerProps) => {
  // The same setting chooses the picture: it is dark in gold.
  const ink = useIsPremium() ? colorSet.plaster100 : colorSet.mono100;
  return (
    <TouchArea
      testID={testID}
      minHeight={getHeight(14)}
      padding={16}
      justifyContent="center"
      borderRadius={16}
      overflow="hidden"
      onPress={onPress}
    >
      <Image source={{ uri: PICTURE }} style={StyleSheet.absoluteFill} resizeMode="cover" useFastImage />
      <Text bold size={16} lineHeight={24} color={ink}>
        {title}
      </Text>
      <Text marginRight={COIN} color={ink}>
        {description}
      </Text>
      <Box flexDirection="row" alignItems="center" marginTop={8}>
        <Text bold marginRight={6} color={ink}>
          {label}
        </Text>
        <ArrowCircleRightIcon size={18} weight="fill" color={ink} />
      </Box>
    </TouchArea>
  );
};
