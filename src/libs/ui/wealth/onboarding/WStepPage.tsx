import type { ReactElement, ReactNode } from 'react';
import type { RefreshControlProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { ScrollView } from '../../atoms/ScrollView';
import { Text } from '../../atoms/Text';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';

export interface WStepPageProps {
  /** The bar at the top. */
  bar: ReactNode;
  title: string;
  isTitleCentred?: boolean;
  description?: string;
  /** What goes on, below all that scrolls. */
  footer?: ReactNode;
  refreshControl?: ReactElement<RefreshControlProps>;
  children?: ReactNode;
}

/** The title of a step, and what it is about. */
export const WStepTitle = ({
  title,
  description,
  isTitleCentred,
}: Pick<WStepPageProps, 'title' | 'description' | 'isTitleCentred'>) => (
  <Box gap={8} marginBottom={8}>
    <Text extraBold size={24} lineHeight={34} textAlign={isTitleCentred ? 'center' : 'auto'}>
      {title}
    </Text>
    {description ? <Text color={themeColors.text60}>{description}</Text> : null}
  </Box>
);

/** One step of a first run: a question with its answers below one another. */
export const WStepPage = ({ bar, footer, refreshControl, children, ...title }: WStepPageProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      {bar}
      <ScrollView showsVerticalScrollIndicator={false} refreshControl={refreshControl}>
        <Box
          paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
          paddingTop={8}
          paddingBottom={24 + (footer ? 0 : bottom)}
          gap={16}
        >
          <WStepTitle {...title} />
          {children}
        </Box>
      </ScrollView>
      {footer}
    </Box>
  );
};
