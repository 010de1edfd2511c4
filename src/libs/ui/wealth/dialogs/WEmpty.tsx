import { memo, type ReactNode } from 'react';
import { ListEmptyIcon } from '@/assets/icons/ListEmptyIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text } from '../../atoms/Text';

export interface WEmptyProps extends BoxProps {
  message?: string;
  picture?: ReactNode;
  testIDScreen?: string;
}

/** Stands where a list has no entries. */
export const WEmpty = memo(
  ({ message, picture = <ListEmptyIcon />, testIDScreen = '', ...box }: WEmptyProps) => {
    const { t } = useTranslation();
    return (
      <Box
        testID={`${testIDScreen}.empty_wrapper.box`}
        flex={1}
        alignItems="center"
        justifyContent="center"
        padding={24}
        {...box}
      >
        {picture}
        <Text
          marginTop={12}
          textAlign="center"
          color={themeColors.text60}
          testID={`${testIDScreen}.empty_content.text`}
        >
          {message ?? t('common.empty_list_message')}
        </Text>
      </Box>
    );
  },
);
