import { useRef } from 'react';
import { CircleInfo } from '@/assets/icons/CircleInfo';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import type { BottomSheetRef } from '../../molecules/BottomSheet';
import { HStack } from '../../molecules/HStack';
import { WTag } from '../controls/WTag';
import { RemotePicture } from '../info/RemotePicture';
import { WInfoBox } from '../info/WInfoBox';
import { WInfoBoxItem } from '../info/WInfoBoxItem';
import { RiskyInvestmentBottomSheet } from './RiskyInvestmentBottomSheet';
import {
  isSuggested,
  OnboardingSuggestionData,
  RiskyProductColorMap,
  RiskyProductLevelMap,
  type SuggestedProduct,
} from './suggestionData';

interface ProductSuggestionProps {
  /** "sa", "mf", "st", or a product of which only the name is known. */
  type: string;
  image?: string;
  isPopular?: boolean;
  /** What the risk's name in the events of its taps begins with; its level follows. */
  riskId?: string;
  testIDScreen: string;
}

const Offers = ({ type }: { type: SuggestedProduct }) => {
  const { t } = useTranslation();
  return (
    <Box gap={12}>
      {OnboardingSuggestionData[type].header.map(({ icon: Icon, content }) => (
        <HStack key={content} justifyContent="flex-start" gap={12}>
          <Icon width={24} height={24} fill={themeColors.primary100} />
          <Text flex={1}>{t(content)}</Text>
        </HStack>
      ))}
    </Box>
  );
};

interface FactsProps extends Pick<ProductSuggestionProps, 'riskId' | 'testIDScreen'> {
  type: SuggestedProduct;
}

const Facts = ({ type, riskId, testIDScreen }: FactsProps) => {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const level = RiskyProductLevelMap[type];
  const color = themeColors[RiskyProductColorMap[type]];
  const risk = (value: string) => (
    <TouchArea
      label={value}
      flexDirection="row"
      alignItems="center"
      gap={4}
      tapId={riskId && `${riskId}${level}`}
      testID={`${testIDScreen}.show_risky_investment_${level}.touch_area`}
      onPress={() => sheet.current?.present()}
    >
      <Text bold color={color}>
        {value}
      </Text>
      <CircleInfo width={16} height={16} fill={color} />
    </TouchArea>
  );
  return (
    <>
      <WInfoBox>
        {OnboardingSuggestionData[type].table.map(({ key, value, showRiskyInvestment }) => (
          <WInfoBoxItem
            key={key}
            leftComponent={{ top: { text: t(key) } }}
            rightComponent={{ top: { text: showRiskyInvestment ? risk(t(value)) : t(value) } }}
            testIDScreen={testIDScreen}
          />
        ))}
      </WInfoBox>
      <RiskyInvestmentBottomSheet ref={sheet} variant={level} testIDScreen={testIDScreen} />
    </>
  );
};

/** A product for whoever doesn't know it yet: what it offers, what it earns, and how risky it is. */
export const ProductSuggestion = (props: ProductSuggestionProps) => {
  const { type, image, isPopular, riskId, testIDScreen } = props;
  const { t, tx } = useTranslation();
  return (
    <Box gap={20}>
      <HStack justifyContent="flex-start" gap={12}>
        <RemotePicture url={image} size={48} testID={`${testIDScreen}.${type}_picture.image`} />
        <Text bold size={18} lineHeight={26} flexShrink={1}>
          {tx(`product_title_new.${type}`)}
        </Text>
        {isPopular ? (
          <WTag
            label={t('common.popular')}
            uppercase={false}
            numberOfLines={1}
            accessibilityLabel="popular"
          />
        ) : null}
      </HStack>
      {isSuggested(type) ? (
        <>
          <Offers type={type} />
          <Facts {...{ type, riskId, testIDScreen }} />
        </>
      ) : null}
    </Box>
  );
};
