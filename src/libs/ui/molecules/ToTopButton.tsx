import { ArrowUpIcon } from 'phosphor-react-native/src/icons/ArrowUp';
import type { ComponentRef, RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { CircleButton } from '../atoms/CircleButton';
import { getHeight } from '../sizing';

interface ToTopButtonProps {
  scroll: RefObject<ComponentRef<typeof ScrollView> | null>;
  isHidden?: boolean;
  label?: string;
  tapId?: string;
  testIDScreen: string;
}

/** Floats over a long picture, and leads back to its top. */
export const ToTopButton = ({
  scroll,
  isHidden,
  label = 'to_top',
  tapId,
  testIDScreen,
}: ToTopButtonProps) => {
  const { t } = useTranslation();
  return (
    <Box position="absolute" right={24} top={getHeight(100) - 100} display={isHidden ? 'none' : 'flex'}>
      <CircleButton
        size={54}
        label={label}
        tapId={tapId}
        spokenLabel={t('long_page.to_top')}
        backgroundColor={themeColors.primary80}
        testID={`${testIDScreen}.to_top.touch_area`}
        onPress={() => scroll.current?.scrollTo({ y: 0, animated: true })}
      >
        <ArrowUpIcon size={24} color={themeColors.iconInButton} />
      </CircleButton>
    </Box>
  );
};
