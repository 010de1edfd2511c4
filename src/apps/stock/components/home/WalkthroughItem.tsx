import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { STAngleRightIcon } from '@/assets/icons/STAngleRightIcon';
import { STPresent } from '@/assets/icons/STPresent';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, HStack, STText, TouchArea } from '@/libs/ui';
import type { WalkthroughStep } from '../../logic/walkthrough';

export interface WalkthroughItemProps {
  data: WalkthroughStep;
  isNextStep: boolean;
  hasGift: boolean;
  isLastItem: boolean;
  onPress: (step: WalkthroughStep) => void;
  onPressGuide: (step: WalkthroughStep) => void;
}

/** One step to a first stock. */
export const WalkthroughItem = (props: WalkthroughItemProps) => {
  const { data, isNextStep, hasGift, isLastItem, onPress, onPressGuide } = props;
  const { title, isCompleted, isDisabled, gift, guideVideo } = data;
  const { t } = useTranslation();
  const isLively = isNextStep || isCompleted;
  return (
    <HStack
      paddingVertical={12}
      gap={8}
      borderBottomWidth={isLastItem ? 0 : 1}
      borderBottomColor={themeColors.borderBottomTabBar}
    >
      <TouchArea
        accessibilityLabel={`press-action-${t(title)}`}
        disabled={isCompleted || isDisabled}
        flex={1}
        flexDirection="row"
        gap={6}
        onPress={() => onPress(data)}
      >
        <Box width={24} paddingTop={2}>
          <CheckCircleIcon
            size={18}
            weight="fill"
            color={isCompleted ? themeColors.positive100 : themeColors.text40}
          />
        </Box>
        <Box flex={1} gap={4}>
          <STText bold={isNextStep} color={isLively ? themeColors.text100 : themeColors.text40}>
            {t(title)}
          </STText>
          {hasGift && !isCompleted && gift ? (
            <HStack
              justifyContent="flex-start"
              gap={8}
              padding={8}
              borderRadius={8}
              backgroundColor={themeColors.surfacePrimary}
            >
              <STPresent width={16} height={16} fill={themeColors.primary100} />
              <STText size={12} lineHeight={16} flexShrink={1}>
                {t(gift)}
              </STText>
            </HStack>
          ) : null}
        </Box>
      </TouchArea>
      {guideVideo ? (
        <TouchArea accessibilityLabel="press-guide" onPress={() => onPressGuide(data)}>
          <STText bold={isNextStep} color={isLively ? themeColors.primary100 : themeColors.text40}>
            {t('stock.homepage.walkthrough.guide')}
          </STText>
        </TouchArea>
      ) : null}
      {isNextStep ? <STAngleRightIcon width={16} height={16} fill={themeColors.primary100} /> : null}
    </HStack>
  );
};
