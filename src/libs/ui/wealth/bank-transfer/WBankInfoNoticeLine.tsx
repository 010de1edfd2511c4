import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { colorSet } from '@/core/theme';
import { generateTestProps } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { CloseButton } from '../../atoms/CloseButton';

export interface WBankInfoNoticeLineProps {
  content: string;
  /** Each change shows or hides the bubble; in between the customer closes it. */
  initialVisible?: boolean;
  style?: StyleProp<ViewStyle>;
  testIDScreen?: string;
}

const ARROW = 8;

/** A warning that points at what stands above it. */
export const WBankInfoNoticeLine = ({
  content,
  initialVisible = true,
  style,
  testIDScreen = '',
}: WBankInfoNoticeLineProps) => {
  const [isVisible, setIsVisible] = useState(initialVisible);
  const [followed, setFollowed] = useState(initialVisible);
  if (followed !== initialVisible) {
    setFollowed(initialVisible);
    setIsVisible(initialVisible);
  }
  if (!isVisible) return null;
  const id = `${testIDScreen}.bank_notice`;
  return (
    <Box {...generateTestProps(`${id}_container.view`)} style={style}>
      <Box
        marginLeft={24}
        width={0}
        height={0}
        borderLeftWidth={ARROW}
        borderRightWidth={ARROW}
        borderBottomWidth={ARROW}
        borderLeftColor={colorSet.transparent}
        borderRightColor={colorSet.transparent}
        borderBottomColor={colorSet.warning}
      />
      <Box
        {...generateTestProps(`${id}_body.view`)}
        flexDirection="row"
        alignItems="center"
        gap={8}
        paddingHorizontal={12}
        paddingVertical={8}
        borderRadius={8}
        backgroundColor={colorSet.warning}
      >
        <Text flex={1} color={colorSet.white} testID={`${id}_content.text`}>
          {content}
        </Text>
        <CloseButton
          testID={`${id}_close.touch_area`}
          onPress={() => setIsVisible(false)}
          size={16}
          color={colorSet.white}
        />
      </Box>
    </Box>
  );
};
