import { navigate } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { updateFSTransactionDetail, type FSTransactionDetail } from '@/core/state/slices/fs';
import { themeColors } from '@/core/theme';
import { formatDate, inDong } from '@/core/utils';
import { Box, Caption, HStack, Text, TouchArea, type BoxProps } from '@/libs/ui';
import type { ReactNode } from 'react';
import { rowStatusOf, toDetail, type Movement } from '../logic/movements';

export interface FSTransactionListItemProps extends Omit<BoxProps, 'children'> {
  title: string;
  movement: Movement;
  /** It stands among those that are under way, whatever the server calls that. */
  isWaiting?: boolean;
  amountType?: FSTransactionDetail['amountType'];
  /** Takes the place of opening the transaction. */
  onPress?: () => void;
  bottomRight?: ReactNode;
  bottomRightColor?: string;
  accessibilityLabel?: string;
  testIDScreen?: string;
}

/** One movement of the flexible balance; a press opens it. */
export const FSTransactionListItem = (props: FSTransactionListItemProps) => {
  const { title, movement, isWaiting, amountType = 'negative', onPress, bottomRight, ...others } = props;
  const {
    bottomRightColor = themeColors.text80,
    accessibilityLabel = '',
    testIDScreen = '',
    ...card
  } = others;
  const dispatch = useAppDispatch();
  const id = `${testIDScreen}.${accessibilityLabel}`;
  const openDetail = () => {
    dispatch(updateFSTransactionDetail(toDetail(movement, rowStatusOf(movement, isWaiting))));
    navigate('FSTransactionDetailScreen', {});
  };
  return (
    <TouchArea testID={`${id}_wrapper.touch_area`} label={title} onPress={onPress ?? openDetail}>
      <Box
        testID={`${id}_wrapper.box`}
        padding={16}
        borderRadius={12}
        backgroundColor={themeColors.surfacePrimary}
        {...card}
      >
        <HStack alignItems="flex-start">
          <Text semiBold flex={1} marginRight={12} testID={`${id}_title.text`}>
            {title}
          </Text>
          <Text bold testID={`${id}_amount.text`}>
            {`${amountType === 'positive' ? '+' : '-'}${inDong(Math.abs(movement.amount ?? 0))}`}
          </Text>
        </HStack>
        <HStack marginTop={6}>
          <Caption testID={`${id}_create_at.text`}>{formatDate(movement.created_at)}</Caption>
          <Box testID={`${id}_right_content.box`}>
            {typeof bottomRight === 'string' ? (
              <Caption semiBold color={bottomRightColor} testID={`${id}_bottom_right.text`}>
                {bottomRight}
              </Caption>
            ) : (
              bottomRight
            )}
          </Box>
        </HStack>
      </Box>
    </TouchArea>
  );
};
