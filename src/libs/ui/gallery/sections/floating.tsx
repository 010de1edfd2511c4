import { useDispatch } from 'react-redux';
import { FABMode, setMode, setUnreadCount } from '@/core/state';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { FloatingButton } from '../../templates/FloatingButton';
import { SCREEN_HEIGHT } from '../../sizing';

export const FloatingSection = () => {
  const dispatch = useDispatch();
  return (
    <Box margin={-16} marginTop={-130} paddingTop={130} height={SCREEN_HEIGHT} pointerEvents="box-none">
      <Box gap={12} padding={16}>
        {Object.values(FABMode).map((mode) => (
          <Button key={mode} variation="secondary" label={mode} onPress={() => dispatch(setMode(mode))} />
        ))}
        <Button
          variation="secondary"
          label="unread messages"
          onPress={() => dispatch(setUnreadCount({ unreadCount: 2 }))}
        />
      </Box>
      <FloatingButton />
    </Box>
  );
};
