import type { ComponentType } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';

interface FootTab {
  key: string;
  title: TextKey;
  icon: ComponentType<{ color?: string }>;
}

interface WFootTabsProps {
  tabs: readonly FootTab[];
  index: number;
  onChangeIndex: (index: number) => void;
  tapId?: string;
  testIDScreen: string;
}

/** The tabs at the foot of a section's home. */
export const WFootTabs = ({ tabs, index, onChangeIndex, tapId, testIDScreen }: WFootTabsProps) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <Box
      flexDirection="row"
      paddingBottom={bottom}
      borderTopWidth={1}
      borderTopColor={themeColors.breakLine}
      backgroundColor={themeColors.background700}
    >
      {tabs.map(({ key, title, icon: TabIcon }, place) => {
        const color = place === index ? themeColors.primary100 : themeColors.text40;
        return (
          <TouchArea
            key={key}
            tapId={tapId}
            testID={`${testIDScreen}.${key}.touch_area`}
            flex={1}
            alignItems="center"
            paddingVertical={8}
            gap={2}
            hitSlop={{}}
            onPress={() => onChangeIndex(place)}
          >
            <TabIcon color={color} />
            <Text semiBold size={12} lineHeight={18} color={color}>
              {t(title)}
            </Text>
          </TouchArea>
        );
      })}
    </Box>
  );
};
