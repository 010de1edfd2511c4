import type { ReactNode } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, ScrollView, STText, TouchArea, type STAccountOption } from '@/libs/ui';

interface STAccountTabProps {
  data: STAccountOption;
  isSelected: boolean;
  onPress: (account: STAccountOption) => void;
}

const STAccountTab = ({ data, isSelected, onPress }: STAccountTabProps) => {
  const { t } = useTranslation();
  return (
    <TouchArea
      isChosen={isSelected}
      accessibilityLabel={`account-tab-${data.accountType ?? data.type}`}
      flexGrow={1}
      paddingVertical={10}
      paddingHorizontal={12}
      borderBottomWidth={isSelected ? 2 : 1}
      borderBottomColor={isSelected ? themeColors.primary100 : themeColors.text10}
      onPress={() => onPress(data)}
    >
      <STText semiBold textAlign="center" color={isSelected ? themeColors.primary100 : themeColors.text60}>
        {t(`stock.rodizo.name_${data.type}`, { accountName: data.name })}
      </STText>
    </TouchArea>
  );
};

interface STAccountTabbarProps {
  tabs: readonly STAccountOption[];
  currentTab?: STAccountOption;
  onPressTab: (account: STAccountOption) => void;
  tabContent: ReactNode;
}

/** The customer's accounts as tabs; a single one is named by its own. */
export const STAccountTabbar = (props: STAccountTabbarProps) => {
  const { tabs, currentTab, onPressTab, tabContent } = props;
  return (
    <Box gap={16}>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1 }}
      >
        {tabs.map((tab) => (
          <STAccountTab key={tab.id} data={tab} isSelected={tab.id === currentTab?.id} onPress={onPressTab} />
        ))}
      </ScrollView>
      {tabContent}
    </Box>
  );
};
